import { change } from '../change.ts';

export type PlistValue = string | boolean | readonly PlistValue[] | { readonly [key: string]: PlistValue };

const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** Writes a value as the phone's lists of properties have it. */
function plistValue(value: PlistValue): string {
  if (typeof value === 'string') return `<string>${escaped(value)}</string>`;
  if (typeof value === 'boolean') return `<${value}/>`;
  if (Array.isArray(value)) return `<array>${value.map(plistValue).join('')}</array>`;
  return `<dict>${plistEntries(value as Record<string, PlistValue>)}</dict>`;
}

const plistEntries = (values: Record<string, PlistValue>): string =>
  Object.entries(values)
    .map(([key, value]) => `<key>${escaped(key)}</key>${plistValue(value)}\n`)
    .join('');

export const plistFile = (values: Record<string, PlistValue>) =>
  `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">${plistValue(values)}</plist>
`;

/** Adds to what the phone and the store know of the app. */
export const addToInfo = (values: Record<string, PlistValue>) =>
  change('platforms/ios/App/App/Info.plist', [
    '</dict>\n</plist>',
    `${plistEntries(values)}</dict>\n</plist>`,
  ]);
