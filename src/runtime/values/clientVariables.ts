import { batch, effect, type Signal, signal } from '@preact/signals-core';
import { boolean, type Field, type Json } from './fields.ts';
import { customersKeys, quickCopy } from './quickCopy.ts';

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

/** Says that something is running now. After a restart nothing is, whatever was cut off. */
export const running = (): Variable<boolean> => ({ field: boolean(), lasts: false, isCustomers: false });

interface Module {
  variables: Variables;
  signals: Record<string, Signal<unknown>>;
}

const modules = new Map<string, Module>();

/** Puts what is stored under a key now into the variable, if its module is loaded. */
const refresh = new Map<string, () => void>();
/** What has changed, under its key, until the database has it. */
const unsaved = new Map<string, string>();
let onChange = () => {};

const isCustomersKey = (key: string) => key.startsWith(customersKeys);

/** Typed values that a module keeps on the phone: readable at once, from the first moment. */
export function clientVariables<V extends Variables>(moduleName: string, variables: V): Signals<V> {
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
  refresh.set(key, () => {
    variable.value = quickCopy.read(key, field);
  });
  let stored = JSON.stringify(field.toJson(variable.peek()));
  effect(() => {
    const value = JSON.stringify(field.toJson(variable.value));
    if (value === stored) return;
    stored = value;
    quickCopy.write(key, value);
    unsaved.set(key, value);
    onChange();
  });
  return variable;
}

/** Hears from now on that something has changed that the database has to keep. */
export function watchVariables(listener: () => void): void {
  onChange = listener;
}

/** What the database does not have yet, under its keys. Whoever takes it writes it, or puts it back. */
export function takeUnsaved(): [key: string, value: string][] {
  const taken = [...unsaved];
  unsaved.clear();
  return taken;
}

export function putBackUnsaved(taken: readonly [key: string, value: string][]): void {
  for (const [key, value] of taken) if (!unsaved.has(key)) unsaved.set(key, value);
}

/** The quick copy may be some seconds older than the database: only what has changed since the start is newer. */
export function adoptVariables(saved: ReadonlyMap<string, string>): void {
  const isStale = (key: string) => !unsaved.has(key) && quickCopy.text(key) !== saved.get(key);
  const gone = quickCopy.keys().filter((key) => isCustomersKey(key) && !saved.has(key));
  const stale = [...saved.keys(), ...gone].filter(isStale);
  batch(() => {
    for (const key of stale) {
      quickCopy.write(key, saved.get(key));
      refresh.get(key)?.();
    }
  });
  for (const key of stale) unsaved.delete(key);
}

/** An empty database gets all that the quick copy still knows. */
export function saveEveryVariable(): void {
  for (const key of quickCopy.keys())
    if (refresh.has(key) || isCustomersKey(key)) unsaved.set(key, quickCopy.text(key) ?? '');
}

/** What a module's variables hold, under their names, as it goes to the back end. */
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
