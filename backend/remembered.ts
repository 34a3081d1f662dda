// As a whole: the gallery brings this file into a browser, which has neither.
import files from 'node:fs';
import paths from 'node:path';

interface Memory<T> {
  value: T;
}

const memories = new Map<string, { memory: Memory<unknown>; seed: () => unknown }>();
let file: string | undefined;
let saved = '';
let stored: Record<string, unknown> = {};

/** Something that the back end knows beyond one request, and beyond its own restart: plain JSON values. */
export function remembered<T>(name: string, seed: () => T): Memory<T> {
  // After a restart, both would begin with what the second one has saved.
  if (memories.has(name)) throw new Error(`two memories are called ${name}`);
  const memory: Memory<T> = { value: (stored[name] as T) ?? seed() };
  memories.set(name, { memory, seed });
  return memory;
}

/** Goes on with what the file holds, and keeps it up to date. */
export function rememberIn(path: string): void {
  file = path;
  stored = files.existsSync(path) ? JSON.parse(files.readFileSync(path, 'utf8')) : {};
  for (const [name, { memory }] of memories) memory.value = stored[name] ?? memory.value;
}

/** Begins anew with the examples. */
export function forgetEverything(): void {
  for (const { memory, seed } of memories.values()) memory.value = seed();
  save();
}

export function save(): void {
  if (!file) return;
  const content = JSON.stringify(
    Object.fromEntries([...memories].map(([name, { memory }]) => [name, memory.value])),
  );
  if (content === saved) return;
  files.mkdirSync(paths.dirname(file), { recursive: true });
  // Written beside and then renamed: a back end that is stopped in between keeps the former state.
  files.writeFileSync(`${file}.new`, content);
  files.renameSync(`${file}.new`, file);
  saved = content;
}
