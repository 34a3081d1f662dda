import { binary } from '../../runtime/values/fields.ts';
import { Way } from '../../runtime/work/Way.ts';
import { facility } from '../facility.ts';
import { fileStore } from './files.ts';

/** Documents that the shopper reads in another program. They lie in the app's own storage. */
export interface Documents {
  /** Gives the document's address on this phone. */
  save(name: string, content: Uint8Array): Promise<string>;
  /** Rejects when the phone has nothing that shows it. */
  open(address: string): Promise<void>;
  removeAll(): Promise<void>;
}

const directory = 'Download';

/** Names often hold slashes, which would lead into directories that are not there, or out of this one. */
const pathOf = (name: string) => `${directory}/${name.replace(/[^\w.-]/g, '_')}`;

async function documentsOfThePhone(): Promise<Documents> {
  const [{ Filesystem, Directory }, { FileViewer }] = await Promise.all([
    import('@capacitor/filesystem'),
    import('@capacitor/file-viewer'),
  ]);
  const place = { directory: Directory.Data, recursive: true };
  return {
    save: async (name, content) => {
      const data = binary().toJson(content) as string;
      const { uri } = await Filesystem.writeFile({ ...place, path: pathOf(name), data });
      return uri;
    },
    open: (path) => FileViewer.openDocumentFromLocalPath({ path }),
    removeAll: async () => {
      const { files } = await Filesystem.readdir({ ...place, path: '' });
      if (files.some(({ name }) => name === directory)) await Filesystem.rmdir({ ...place, path: directory });
    },
  };
}

/** Shows a document in a tab of its own, or downloads it where no tab may be opened. */
function showInBrowser(content: Blob, path: string): void {
  const href = URL.createObjectURL(content);
  if (window.open(href, '_blank')) return;
  const download = path.slice(directory.length + 1);
  Object.assign(document.createElement('a'), { href, download }).click();
}

const documentsOfTheBrowser: Documents = {
  save: async (name, content) => {
    const path = pathOf(name);
    await (await fileStore())?.write(path, new Blob([new Uint8Array(content)], { type: 'application/pdf' }));
    return path;
  },
  open: async (path) => {
    const content = await (await fileStore())?.read(path);
    if (!content) throw new Error(`${path} was not saved`);
    showInBrowser(content, path);
  },
  removeAll: async () => (await fileStore())?.removeDirectory(directory),
};

export const documents = facility<Documents>('Documents', {
  native: documentsOfThePhone,
  browser: () => documentsOfTheBrowser,
});

/** Shows a saved document. Where nothing on the phone can, `giveUp` says how to go on. */
export const openDocument = (address: string, giveUp: (failure: unknown) => Way): Way =>
  new Way(address, async () => (await documents())?.open(address).catch(giveUp));
