import { effect, type Signal, signal } from '@preact/signals-core';
import { trace } from '../work/trace.ts';
import { boolean, type Field, type Json, readField } from './fields.ts';

/** What the runtime needs of the phone's key-value store. It answers at once. */
export interface KeyValueStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
}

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
const store: KeyValueStore = globalThis.localStorage ?? { getItem: () => null, setItem: () => {} };

/** Typed values that a module keeps on the phone: readable at once, from the first moment. */
export function clientVariables<V extends Variables>(moduleName: string, variables: V): Signals<V> {
  const signals: Record<string, Signal<unknown>> = {};
  for (const [name, variable] of Object.entries(variables))
    signals[name] = variable.lasts
      ? storedSignal(`${moduleName}.${name}`, variable.field)
      : signal(variable.field.initial());
  modules.set(moduleName, { variables, signals });
  return signals as Signals<V>;
}

function storedSignal<T>(key: string, field: Field<T>): Signal<T> {
  const variable = signal(readStored(key, field));
  let stored = JSON.stringify(field.toJson(variable.peek()));
  effect(() => {
    const value = JSON.stringify(field.toJson(variable.value));
    if (value !== stored) store.setItem(key, value);
    stored = value;
  });
  return variable;
}

function readStored<T>(key: string, field: Field<T>): T {
  try {
    return readField(field, JSON.parse(store.getItem(key) ?? 'null'));
  } catch (failure) {
    // One bad entry must not keep the app from opening.
    trace('clientVariables', `${key} is unreadable`, failure);
    return field.initial();
  }
}

/** What a module's variables hold, under their names, as it goes to the back end. */
export function variablesAsJson(moduleName: string): { [name: string]: Json } {
  const { variables, signals } = modules.get(moduleName) ?? { variables: {}, signals: {} };
  return Object.fromEntries(
    Object.entries(variables).map(([name, { field }]) => [name, field.toJson(signals[name]?.peek())]),
  );
}

const reset = (isMeant: (variable: Variable<unknown>) => boolean) => {
  for (const { variables, signals } of modules.values())
    for (const [name, variable] of Object.entries(variables)) {
      const value = signals[name];
      if (value && isMeant(variable)) value.value = variable.field.initial();
    }
};

/** Every value that belonged to the customer goes back to its default. */
export const forgetCustomersVariables = () => reset((variable) => variable.isCustomers);

/** For tests: as on a new phone. */
export const forgetAllVariables = () => reset(() => true);
