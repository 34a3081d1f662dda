/*
 * Compares two JSON texts value by value. Each text is flattened into a map from path to value,
 * and the paths of both maps together give the rows of the answer. A text that cannot be parsed
 * ends the call with a UserException.
 */
import { DiffJson } from '../forOtherModules/sync/DiffJson.ts';
import { isObject } from '../src/runtime/values/isObject.ts';
import { UserException } from '../src/runtime/work/exceptions.ts';
import { answer } from './answer.ts';

/** Every single value of a JSON text under its path, such as `Stores[0].City`. */
function valuesOf(value: unknown, path = ''): [path: string, value: string][] {
  // {"a":[1,{"b":true}]} gives a[0] with 1 and a[1].b with true. An empty list or object gives no
  // entry at all.
  if (Array.isArray(value)) return value.flatMap((item, at) => valuesOf(item, `${path}[${at}]`));
  if (!isObject(value)) return [[path, String(value)]];
  // The outermost object has no path yet, so its names stand without a dot in front.
  return Object.entries(value).flatMap(([name, item]) => valuesOf(item, path ? `${path}.${name}` : name));
}

function read(json: string): Map<string, string> {
  try {
    return new Map(valuesOf(JSON.parse(json)));
  } catch {
    throw new UserException('Zivrana.CustomerError', 'This is no JSON text');
  }
}

answer(DiffJson, ({ LeftJson, RightJson, OnlyDiff }) => {
  const left = read(LeftJson);
  const right = read(RightJson);
  // The set names a path once even if both texts have it: first those of the left text in their
  // order, then those that only the right one has.
  const all = [...new Set([...left.keys(), ...right.keys()])].map((Attribute) => ({
    Attribute,
    Previous: left.get(Attribute) ?? '',
    New: right.get(Attribute) ?? '',
  }));
  return { Return: OnlyDiff ? all.filter(({ Previous, New }) => Previous !== New) : all };
});
