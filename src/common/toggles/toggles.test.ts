/*
 * Delivers toggle configurations as JSON text and reads them back through
 * GetLocalFeatureToggleValue, to check that a readable one replaces the whole state and an
 * unreadable one leaves it alone.
 */
import { beforeEach, expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { GetLocalFeatureToggleValue } from './GetLocalFeatureToggleValue.ts';
import { SetFeatureToggleConfigurations } from './SetFeatureToggleConfigurations.ts';

const deliver = (values: Record<string, unknown>) =>
  SetFeatureToggleConfigurations(
    JSON.stringify({
      FeatureToggleValuesList: Object.entries(values).map(([Key, Value]) => ({ Key, Value })),
      SyncDateTime: '2027-01-01T12:00:00',
    }),
  );

beforeEach(() => startPhone([]));

test('a delivery replaces the one before, and what it does not name is off', () => {
  expect(GetLocalFeatureToggleValue('Household')).toBe(false);
  deliver({ Household: true, Carousels: false });
  expect(GetLocalFeatureToggleValue('Household')).toBe(true);
  expect(GetLocalFeatureToggleValue('Carousels')).toBe(false);
  deliver({ Carousels: true });
  expect(GetLocalFeatureToggleValue('Household')).toBe(false);
  expect(GetLocalFeatureToggleValue('Carousels')).toBe(true);
});

// The empty text returns before any parsing and the cut-off one fails in JSON.parse. The others
// are sound JSON of the wrong shape, so there the record has to turn them down.
test.each([
  '',
  'null',
  '[]',
  '{"FeatureToggleValuesList":',
  '{"FeatureToggleValuesList":{"Household":false}}',
  '{"FeatureToggleValuesList":[{"Key":"Household","Value":"perhaps"}]}',
])('the text %j changes nothing', (text) => {
  // The toggle is on first, because off is also the answer for a toggle that is not named and
  // would not show a loss.
  deliver({ Household: true });
  SetFeatureToggleConfigurations(text);
  expect(GetLocalFeatureToggleValue('Household')).toBe(true);
});
