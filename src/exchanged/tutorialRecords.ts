/*
 * Declares the content type of tutorials as a plain list row.
 */
import { listRow } from '../model/commonRecords.ts';
import { record } from '../runtime/values/record.ts';

export const ContentTypeRec = record('ContentTypeRec', listRow);
