import { expect, test } from 'vitest';
import { readField } from '../../src/runtime/values/fields.ts';
import { SilentNotification } from './SilentNotification.ts';

test('reads its numbered times, cut down to whole seconds, and defaults for what is missing', () => {
  const message = { messageID: 'm1', timeToLive: '3600', timeStamp: '1735689600999' };
  expect(readField(SilentNotification, message)).toEqual({
    MessageID: 'm1',
    TimeToLive: '1970-01-01T01:00:00',
    ExtraDataList: [],
    Timestamp: '2025-01-01T01:00:00',
  });
  expect(readField(SilentNotification, {})).toMatchObject({
    MessageID: '',
    TimeToLive: '1900-01-01T00:00:00',
    Timestamp: '1900-01-01T00:00:00',
  });
});
