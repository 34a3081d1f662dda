/*
 * Declares two log entries about a key: its on or off state, and an error with module and user.
 */
import { boolean, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const LogMessageRec = record('LogMessageRec', { Key: text(), IsOn: boolean() });

export const LogErrorMessageRec = record('LogErrorMessageRec', { Key: text(), Module: text(), User: text() });
