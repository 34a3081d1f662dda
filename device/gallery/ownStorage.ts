// The gallery stores nothing: the app has the same address, and would take over its language, toggles and emblem.
Object.defineProperty(globalThis, 'localStorage', { value: undefined });
