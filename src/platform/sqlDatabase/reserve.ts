const name = 'reserve';
const size = 256 * 1024;

/**
 * Room that is given up when the phone is full: the database's files cannot be opened without making a small one
 * first. It is taken back at once, before anything else is written into it.
 */
export const reserve = {
  async keep(): Promise<void> {
    const file = await (await navigator.storage.getDirectory()).getFileHandle(name, { create: true });
    if ((await file.getFile()).size === size) return;
    const room = await file.createSyncAccessHandle();
    try {
      room.write(new Uint8Array(size));
    } finally {
      room.close();
    }
  },

  /** Tells whether there was any. */
  async giveUp(): Promise<boolean> {
    const directory = await navigator.storage.getDirectory();
    return directory.removeEntry(name).then(
      () => true,
      () => false,
    );
  },
};
