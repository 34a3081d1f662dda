/** The size of a file without any rows: the library writes its own notes at the beginning. */
const notes = 4096;

async function holdsData(directory: FileSystemDirectoryHandle): Promise<boolean> {
  for await (const entry of directory.values()) {
    const found = entry as FileSystemDirectoryHandle | FileSystemFileHandle;
    if (found.kind === 'directory' ? await holdsData(found) : (await found.getFile()).size > notes)
      return true;
  }
  return false;
}

/** Whether a database lies in this browser already. Without one nobody has signed in, and nothing can be lost. */
export async function hasStoredDatabase(): Promise<boolean> {
  const directory = await navigator.storage?.getDirectory().catch(() => undefined);
  // A directory that cannot be read may hold one.
  return directory !== undefined && holdsData(directory).catch(() => true);
}
