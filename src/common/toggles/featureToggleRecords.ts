/*
 * Describes the toggle configuration that SetFeatureToggleConfigurations parses from delivered
 * JSON and GetLocalFeatureToggleValue searches.
 */
import { boolean, dateTime, integer, list, text } from '../../runtime/values/fields.ts';
import { record } from '../../runtime/values/record.ts';

/**
 * If a Key comes twice, the lookup takes the first entry.
 */
export const FeatureToggleValuesRec = record('FeatureToggleValuesRec', { Key: text(), Value: boolean() });

/** The configuration as the back end delivers it. */
export const FeatureToggleJSONRec = record('FeatureToggleJSONRec', {
  FeatureToggleValuesList: list(FeatureToggleValuesRec),
  SyncDateTime: dateTime(),
  Validity: integer(),
  UserName: text(),
  ModuleName: text(),
  MissingKeyModuleName: text(),
});
