import { batch, effect, type Signal, signal } from '@preact/signals-core';
import { boolean, type Field, integer, type Json } from './fields.ts';
import { changesKey, customersKeys, quickCopy } from './quickCopy.ts';

interface Variable<T> {
  field: Field<T>;
  /** Whether a restart of the app keeps the value. */
  lasts: boolean;
  /** Whether the value belongs to the customer, and goes when the customer leaves. */
  isCustomers: boolean;
}

type Variables = Record<string, Variable<unknown>>;
type Signals<V> = { readonly [Name in keyof V]: V[Name] extends Variable<infer T> ? Signal<T> : never };

/** Belongs to the phone: it stays when the customer signs out. */
export const ofPhone = <T>(field: Field<T>): Variable<T> => ({ field, lasts: true, isCustomers: false });

/** Belongs to the customer: signing out resets it. */
export const ofCustomer = <T>(field: Field<T>): Variable<T> => ({ field, lasts: true, isCustomers: true });

/** Whether something is running now. It is false again after a restart. */
export const running = (): Variable<boolean> => ({ field: boolean(), lasts: false, isCustomers: false });

interface Module {
  variables: Variables;
  signals: Record<string, Signal<unknown>>;
}

const modules = new Map<string, Module>();

/** Sets the variable of each key to a stored text. Only modules that are loaded have any. */
const setters = new Map<string, (text: string | undefined) => void>();
/** What each key holds now. */
const texts = new Map<string, string>();
/** The keys of what has changed, until the database has it. */
const unsaved = new Set<string>();
/** How many changes the quick copy had when this page began. */
const changesAtStart = quickCopy.read(changesKey, integer());
let changes = changesAtStart;
let onChange = () => {};

const isCustomersKey = (key: string) => key.startsWith(customersKeys);

/** Typed values that a module keeps on the phone: readable at once, from the first moment. */
export function clientVariables<V extends Variables>(moduleName: string, variables: V): Signals<V> {
  // The second would take the first one's place, and a logout would leave the first one's values.
  if (modules.has(moduleName)) throw new Error(`two modules are called ${moduleName}`);
  const signals: Record<string, Signal<unknown>> = {};
  for (const [name, { field, lasts, isCustomers }] of Object.entries(variables)) {
    const key = `${isCustomers ? customersKeys : ''}${moduleName}.${name}`;
    signals[name] = lasts ? storedSignal(key, field) : signal(field.initial());
  }
  modules.set(moduleName, { variables, signals });
  return signals as Signals<V>;
}

function storedSignal<T>(key: string, field: Field<T>): Signal<T> {
  const variable = signal(quickCopy.read(key, field));
  const textOf = (value: T) => JSON.stringify(field.toJson(value));
  let stored = textOf(variable.peek());
  setters.set(key, (text) => {
    if (text === stored) return;
    const value = quickCopy.read(key, field, text);
    // It comes from the stores, and is not written back.
    stored = textOf(value);
    variable.value = value;
  });
  effect(() => {
    const text = textOf(variable.value);
    if (text === stored) return;
    stored = text;
    keep(key, text);
    keep(changesKey, String(++changes));
    onChange();
  });
  return variable;
}

function keep(key: string, value: string): void {
  quickCopy.write(key, value);
  texts.set(key, value);
  unsaved.add(key);
}

/** Sets what is called whenever a variable has changed that the database has to keep. */
export function watchVariables(listener: () => void): void {
  onChange = listener;
}

/** Takes what the database does not have yet. The caller writes it, or gives it back with `putBackUnsaved`. */
export function takeUnsaved(): [key: string, value: string][] {
  const taken = [...unsaved].map((key): [string, string] => [
    key,
    texts.get(key) ?? quickCopy.text(key) ?? 'null',
  ]);
  unsaved.clear();
  return taken;
}

export function putBackUnsaved(taken: readonly [key: string, value: string][]): void {
  for (const [key] of taken) unsaved.add(key);
}

/**
 * Sets the variables to what the database holds, except those that have changed since the start. They were read from
 * the quick copy, which may be older: another window may have worked since.
 */
export function adoptVariables(saved: ReadonlyMap<string, string>): void {
  const savedChanges = Number(saved.get(changesKey) ?? 0);
  // The page before was closed before the database had its last changes.
  if (changesAtStart > savedChanges) {
    saveEveryVariable();
    return;
  }
  changes = Math.max(changes, savedChanges);
  if (unsaved.size) keep(changesKey, String(++changes));
  const isOlder = (key: string) => !unsaved.has(key);
  const gone = quickCopy.keys().filter((key) => isCustomersKey(key) && !saved.has(key));
  for (const key of [...saved.keys(), ...gone].filter(isOlder))
    if (quickCopy.text(key) !== saved.get(key)) quickCopy.write(key, saved.get(key));
  batch(() => {
    for (const [key, set] of setters) if (isOlder(key)) set(saved.get(key) ?? quickCopy.text(key));
  });
}

/** Takes over what another window of the app has written to the quick copy since. */
export function followOtherWindow(): void {
  unsaved.clear();
  texts.clear();
  batch(() => {
    for (const [key, set] of setters) set(quickCopy.text(key));
  });
}

/** An empty database gets all that the quick copy still knows. */
export function saveEveryVariable(): void {
  for (const key of quickCopy.keys())
    if (setters.has(key) || isCustomersKey(key) || key === changesKey) unsaved.add(key);
}

/** A module's variables in the form in which they go to the back end. */
export function variablesAsJson(moduleName: string): { [name: string]: Json } {
  const { variables, signals } = modules.get(moduleName) ?? { variables: {}, signals: {} };
  return Object.fromEntries(
    Object.entries(variables).map(([name, { field }]) => [name, field.toJson(signals[name]?.peek())]),
  );
}

const reset = (isMeant: (variable: Variable<unknown>) => boolean) =>
  batch(() => {
    for (const { variables, signals } of modules.values())
      for (const [name, variable] of Object.entries(variables)) {
        const value = signals[name];
        if (value && isMeant(variable)) value.value = variable.field.initial();
      }
  });

/** Every value that belonged to the customer goes back to its default, also of modules that are not loaded. */
export function forgetCustomersVariables(): void {
  reset((variable) => variable.isCustomers);
  for (const key of [...quickCopy.keys(), ...unsaved.keys()])
    if (isCustomersKey(key)) {
      quickCopy.write(key, undefined);
      unsaved.delete(key);
    }
}

/** For tests: as on a new phone. */
export const forgetAllVariables = () => reset(() => true);
