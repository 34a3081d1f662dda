import { serverCall } from '../../src/runtime/calls/serverCall.ts';
import { boolean, list, text } from '../../src/runtime/values/fields.ts';
import { ReturnRec } from '../records/synchronisationRecords.ts';

/** Compares two JSON texts, for finding differences between the phone and the back end. */
export const DiffJson = serverCall('Zivrana_Sync/ActionDiffJson', {
  inputs: { LeftJson: text(), RightJson: text(), OnlyDiff: boolean() },
  outputs: { Return: list(ReturnRec) },
});
