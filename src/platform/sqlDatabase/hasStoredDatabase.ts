/** What a file has before anything is written into it: the pool's own notes. */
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
  // What cannot be looked into is there.
  return directory !== undefined && holdsData(directory).catch(() => true);
}
