// What the types that src/tsconfig.json takes do not tell of the oldest browsers, since they are as old themselves.

interface TextEncoder {
  encode(input?: string): Uint8Array<ArrayBuffer>;
}

interface FileSystemDirectoryHandle {
  values(): AsyncIterableIterator<FileSystemHandle>;
}

interface FileSystemFileHandle {
  /** Only in workers. */
  createSyncAccessHandle(): Promise<{ write(data: Uint8Array): number; close(): void }>;
}

// What newer browsers have. Whoever uses it asks first whether it is there.

interface Document {
  startViewTransition?(update: () => Promise<void>): {
    ready: Promise<void>;
    updateCallbackDone: Promise<void>;
  };
}

interface ErrorConstructor {
  /** Only where V8 runs. */
  stackTraceLimit: number;
}
