import { binary } from '../../runtime/values/fields.ts';
import { Way } from '../../runtime/work/Way.ts';
import { facility } from '../facility.ts';

export interface SharedPicture {
  name: string;
  /** Such as "image/png". */
  type: string;
  content: Uint8Array;
}

/** Lets the shopper hand something on, in whatever way the phone offers. */
export interface Sharing {
  share(message: string, picture: SharedPicture): Promise<unknown>;
}

async function sharingOfThePhone(): Promise<Sharing> {
  const [{ Share }, { Filesystem, Directory }] = await Promise.all([
    import('@capacitor/share'),
    import('@capacitor/filesystem'),
  ]);
  return {
    share: async (text, { name, content }) => {
      const data = binary().toJson(content) as string;
      const { uri } = await Filesystem.writeFile({ directory: Directory.Cache, path: name, data });
      await Share.share({ text, files: [uri] }).catch(unlessCancelled);
    },
  };
}

const sharingOfTheBrowser: Sharing = {
  share: (text, { name, type, content }) => {
    const files = [new File([new Uint8Array(content)], name, { type })];
    // Firefox shares no files.
    const shared = navigator.canShare?.({ files }) ? { text, files } : { text };
    return navigator.share(shared).catch(unlessCancelled);
  },
};

/** Closing the phone's share sheet is no failure. */
function unlessCancelled(failure: Error): void {
  if (failure.name !== 'AbortError' && failure.message !== 'Share canceled') throw failure;
}

const sharing = facility<Sharing>('Sharing', {
  native: sharingOfThePhone,
  browser: () => ('share' in navigator ? sharingOfTheBrowser : undefined),
});

export const canShare = async () => (await sharing()) !== undefined;

export const share = (message: string, picture: SharedPicture): Way =>
  new Way(picture.name, async () => (await sharing())?.share(message, picture));
