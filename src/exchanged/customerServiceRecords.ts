/*
 * Declares a store's menu entry and a file record that takes its fields whole from the photo
 * records.
 */
import { text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';
import { file } from '../service/photos/photoRecords.ts';

/** A store in a menu. */
export const StoreMenuStuctRec = record('StoreMenuStuctRec', { Code: text(), Name: text() });

export const FileRec = record('FileRec', file);
