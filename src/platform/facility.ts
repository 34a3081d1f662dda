/**
 * In a desktop browser, the page around the app plays a phone, and brings what the browser lacks. Tests do the same.
 */
export interface SimulatedPhone {
  /** What the phone offers, by the names of the facilities. */
  facilities: Record<string, unknown>;
  /** Lets the phone take hold of the app's window before the app works with it. */
  connect?(app: Window): void;
}

declare global {
  var simulatedPhone: SimulatedPhone | undefined;
}

function findSimulatedPhone(): SimulatedPhone | undefined {
  try {
    return globalThis.simulatedPhone ?? (globalThis.parent as Window & typeof globalThis)?.simulatedPhone;
  } catch {
    // The page around the app belongs to another site.
    return undefined;
  }
}

/**
 * Looks for the simulated phone once, before the page shows anything. From then on the name is taken: else an element
 * of that name in a received text would pass for the phone.
 */
export function connectSimulatedPhone(): void {
  globalThis.simulatedPhone = findSimulatedPhone();
  globalThis.simulatedPhone?.connect?.(window);
}

export interface NativeShell {
  isNativePlatform(): boolean;
  /** Asks a plugin without the package that describes it. */
  nativePromise<T>(plugin: string, method: string, options?: object): Promise<T>;
}

const shell = (globalThis as { Capacitor?: NativeShell }).Capacitor;
/** What the app runs in on a phone. Undefined in a browser. */
export const nativeShell = shell?.isNativePlatform() ? shell : undefined;
export const isNativeShell = nativeShell !== undefined;

interface Sources<T> {
  native?: () => Promise<T | undefined>;
  browser?: () => T | undefined;
}

/** Something that a phone can do. It answers undefined where this phone cannot: callers go on without it. */
export function facility<T>(
  name: string,
  { native, browser }: Sources<T> = {},
): () => Promise<T | undefined> {
  return async () => {
    const simulated = globalThis.simulatedPhone?.facilities[name] as T | undefined;
    return simulated ?? (isNativeShell ? native?.() : browser?.());
  };
}
