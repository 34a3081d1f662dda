import { listRow, row } from '../../src/model/commonRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { boolean, dateTime, integer, named, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const FeedbackMessage_TypeRec = record('FeedbackMessage_TypeRec', row);
export const SegmentationTypeRec = record('SegmentationTypeRec', listRow);
export const SegmentationTypeIdentifierRec = single('SegmentationTypeIdentifierRec', {
  SegmentationTypeId: integer(),
});
export const ConsentVuzireFiledsRec = record('ConsentVuzireFiledsRec', { ...listRow, Field: text() });

export const DeepLinkTypeRec = record('DeepLinkTypeRec', {
  Key: required(text()),
  Label: row.Label,
  ScreenName: text(),
  Order: row.Order,
});

export const FeatureToggleRec = record('FeatureToggleRec', { Key: required(text()), Description: text() });
export const LogMessageRec = record('LogMessageRec', { Key: text(), IsOn: boolean() });
export const LogErrorMessageRec = record('LogErrorMessageRec', { Key: text(), Module: text(), User: text() });

export const AnalyticsLogParamaterRec = record('AnalyticsLogParamaterRec', { Key: text(), Value: text() });
export const AnalyticsLogRec = record('AnalyticsLogRec', {
  EventName: required(text()),
  Parameter1: AnalyticsLogParamaterRec,
  Parameter2: AnalyticsLogParamaterRec,
  Parameter3: AnalyticsLogParamaterRec,
  Parameter4: AnalyticsLogParamaterRec,
  Parameter5: AnalyticsLogParamaterRec,
  Parameter6: AnalyticsLogParamaterRec,
  Parameter7: AnalyticsLogParamaterRec,
});

/** What the challenge before an SMS code says. */
export const CustomerDataRec = single('VQM_Common_MCW.CustomerDataRec', { Number: integer() });
export const JWTTokenRec = record('VQM_Common_MCW.JWTTokenRec', {
  Sub: named('sub', text()),
  Jti: named('jti', text()),
  CustomerJson: CustomerDataRec,
  Nbf: named('nbf', dateTime()),
  Exp: named('exp', dateTime()),
  Iat: named('iat', dateTime()),
  Iss: named('iss', text()),
  Aud: named('aud', text()),
});
