// Every supported browser has these, but the old types in src/tsconfig.json lack them.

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

// Only newer browsers have these: ask first whether they are there.

interface Document {
  startViewTransition?(update: () => Promise<void>): {
    ready: Promise<void>;
    updateCallbackDone: Promise<void>;
  };
}

interface HTMLElement {
  showPopover?(): void;
}

interface Navigator {
  clearAppBadge?(): Promise<void>;
}

interface ErrorConstructor {
  /** Only where V8 runs. */
  stackTraceLimit: number;
}
