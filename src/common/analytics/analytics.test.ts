/*
 * Checks the reporting chain against a simulated phone: events on their way to the collector, the
 * data layer and the stored customer events, and the loading of the tag container. Mocks take the
 * place of the phone's services and are found through globalThis.simulatedPhone. Sending runs in
 * the background, so the tests wait for calls or rows before they compare them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalCustomerEvent } from '../../phoneData/events/LocalCustomerEvent.ts';
import { AddAnalyticsLog } from './AddAnalyticsLog.ts';
import { loadTagContainer } from './loadTagContainer.ts';
import { SaveEvent } from './SaveEvent.ts';

const logEvent = vi.fn();
const addHeadScript = vi.fn();
const addBodyFrame = vi.fn();
/**
 * The tests share this object, and only the mocks in it are reset. The system given here decides
 * which container code the last test expects.
 */
const facilities = {
  AnalyticsCollector: { logEvent },
  TagManager: { addHeadScript, addBodyFrame },
  DeviceFacts: { operatingSystem: 'iOS' },
};

// The data layer is cleared as well, because loadTagContainer takes an existing one as the sign
// that its work is done.
beforeEach(async () => {
  vi.resetAllMocks();
  globalThis.simulatedPhone = { facilities };
  globalThis.dataLayer = undefined;
  await startPhone();
  // Vitest runs a function returned from this hook as the clean-up after each test.
  return () => {
    globalThis.simulatedPhone = undefined;
  };
});

test('an event goes to the collector and to the data layer with every key, also an empty one', async () => {
  globalThis.dataLayer = [];
  AddAnalyticsLog('acc_management', { resignation: '', autho_on_off: 'on' });
  const parameters = { resignation: '', autho_on_off: 'on' };
  await vi.waitFor(() => expect(logEvent).toHaveBeenCalledWith('acc_management', parameters));
  expect(globalThis.dataLayer).toEqual([{ event: 'acc_management', ...parameters }]);
});

test('reports do not fail on a phone without the services, or with failing ones', async () => {
  logEvent.mockRejectedValue(new Error('no room'));
  // Not throwing proves little by itself, since the work runs later; the next line waits until the
  // rejecting collector has been called.
  expect(() => AddAnalyticsLog('virtual_pageview', { page_title: 'Home' })).not.toThrow();
  await vi.waitFor(() => expect(logEvent).toHaveBeenCalled());
  globalThis.simulatedPhone = undefined;
  expect(() => AddAnalyticsLog('virtual_pageview', { page_title: 'Home' })).not.toThrow();
});

test('a customer event is queued alone, or with the analytics event that is named', async () => {
  SaveEvent({ CustomerEventTypeId: 'userclicked', Message: 'Back' });
  SaveEvent({ CustomerEventTypeId: 'userclicked', Message: 'My store' }, 'geo_pin', { pin: 'true' });
  await vi.waitUntil(async () => (await LocalCustomerEvent.rows()).length === 2);
  expect(await LocalCustomerEvent.rows()).toMatchObject([{ Message: 'Back' }, { Message: 'My store' }]);
  // Only the second SaveEvent named an analytics event, so the collector has one call although two
  // rows are stored.
  expect(logEvent.mock.calls).toEqual([['geo_pin', { pin: 'true' }]]);
});

test('the container of the phone’s system is loaded once for a page', async () => {
  // Imitates the container, which brings the data layer with it. Without this, each of the three
  // calls below would add the script again.
  addHeadScript.mockImplementation(() => {
    globalThis.dataLayer = [];
  });
  // Two calls overlap and one comes later. Whichever passes its awaits first sets the layer at
  // once, so the other two return early.
  await Promise.all([loadTagContainer(), loadTagContainer()]);
  await loadTagContainer();
  expect(addHeadScript.mock.calls).toEqual([['zivrana-ios']]);
  expect(addBodyFrame.mock.calls).toEqual([['zivrana-ios']]);
});
