// What an iPhone has otherwise than WebKit on Linux. These functions run in the page and in its workers, so they use
// nothing from outside themselves.

/** An iPhone loads a film's length and size, and the film itself only when it is to play. */
export function holdFilms(): void {
  const hold = (event: Event) => {
    if (event.target instanceof HTMLVideoElement && event.target.paused) event.stopImmediatePropagation();
  };
  for (const type of ['loadeddata', 'canplay', 'canplaythrough']) addEventListener(type, hold, true);
}

/**
 * Synchronous access to private files, which the database needs and WebKit on Linux refuses. A file is read once, kept in
 * memory, and written back after each change.
 */
export function openPrivateFiles(): void {
  if (!('DedicatedWorkerGlobalScope' in globalThis)) return;
  FileSystemFileHandle.prototype.createSyncAccessHandle = async function () {
    let bytes = new Uint8Array(await (await this.getFile()).arrayBuffer());
    let size = bytes.length;
    let writing = Promise.resolve();
    let isDue = false;

    const save = () => {
      if (isDue) return;
      isDue = true;
      writing = writing.then(async () => {
        isDue = false;
        const file = await this.createWritable();
        await file.write(bytes.slice(0, size));
        await file.close();
      });
    };
    const resize = (wanted: number) => {
      if (wanted > bytes.length) {
        const more = new Uint8Array(wanted * 2);
        more.set(bytes);
        bytes = more;
      }
      bytes.fill(0, wanted, size);
      size = wanted;
    };
    const viewOf = (data: AllowSharedBufferSource) =>
      ArrayBuffer.isView(data)
        ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength)
        : new Uint8Array(data);

    return {
      getSize: () => size,
      read(into, { at = 0 } = {}) {
        const found = bytes.subarray(at, Math.min(at + into.byteLength, size));
        viewOf(into).set(found);
        return found.length;
      },
      write(from, { at = 0 } = {}) {
        resize(Math.max(size, at + from.byteLength));
        bytes.set(viewOf(from), at);
        save();
        return from.byteLength;
      },
      truncate(wanted) {
        resize(wanted);
        save();
      },
      flush() {},
      close() {},
    };
  };
}
