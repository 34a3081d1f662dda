// The gallery keeps nothing: the app beside it has its own language, toggles and emblem.
Object.defineProperty(globalThis, 'localStorage', { value: undefined });
