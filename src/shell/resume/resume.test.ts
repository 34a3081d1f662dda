import { beforeEach, expect, test, vi } from 'vitest';
import { journal } from '../../../backend/journal.ts';
import { technicalBreak } from '../../../backend/shell.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import type { DeviceFacts } from '../../platform/device.ts';
import { isOnline } from '../../platform/network.ts';
import { NullDateTime, now } from '../../runtime/values/dateTime.ts';
import { LocalCustomerActivity } from '../../store/activity/LocalCustomerActivity.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { startSynchronisation } from '../../sync/startSynchronisation.ts';
import { CheckOutendet } from './CheckOutendet.ts';
import { CheckTechnicalBreak } from './CheckTechnicalBreak.ts';
import { OnApplicationResume } from './OnApplicationResume.ts';

const device: DeviceFacts = {
  hardwareId: 'phone',
  operatingSystem: 'Android',
  platform: 'android',
  systemVersion: '14',
  appVersion: '1.0',
  appBuild: '7',
};
globalThis.simulatedPhone = { facilities: { DeviceFacts: device } };
startSynchronisation();

const synchronisations = () => journal().filter(({ path }) => path.startsWith('Zivrana_Sync/')).length;

beforeEach(async () => {
  await startPhone();
  await signIn('Anna');
  device.systemVersion = '14';
  isOnline.value = true;
  Zivrana.IsStoreSelected.value = true;
});

test('brings everything up to date', async () => {
  await OnApplicationResume();
  expect(journal(CheckTechnicalBreak)).toHaveLength(0);
  expect(synchronisations()).toBeGreaterThan(0);
  await vi.waitFor(async () =>
    expect(await LocalCustomerActivity.rows()).toMatchObject([{ Message: 'Resume application' }]),
  );
});

test('asks about a technical break as long as one is on', async () => {
  technicalBreak.value.isOn = true;
  Zivrana.MaintenancePage.value = true;
  await OnApplicationResume();
  expect(Zivrana.MaintenancePage.value).toBe(true);
  expect(Zivrana.MaintenancePageMessage.value).toContain('6:00');
  technicalBreak.value.isOn = false;
  await OnApplicationResume();
  expect(Zivrana.MaintenancePage.value).toBe(false);
});

test.each([
  { name: 'without a connection', hasConnection: false, systemVersion: '14' },
  { name: 'on a system that is too old', hasConnection: true, systemVersion: '7.1' },
])('calls nobody $name', async ({ hasConnection, systemVersion }) => {
  isOnline.value = hasConnection;
  device.systemVersion = systemVersion;
  Zivrana.MaintenancePage.value = true;
  const before = journal().length;
  await OnApplicationResume().catch(() => {});
  expect(journal()).toHaveLength(before);
});

test.each([
  { systemVersion: '7.1.2', confirmedAt: NullDateTime, outdated: true, warned: true },
  { systemVersion: '9', confirmedAt: NullDateTime, outdated: false, warned: true },
  { systemVersion: '9', confirmedAt: now(), outdated: false, warned: false },
  { systemVersion: '13.4.1', confirmedAt: NullDateTime, outdated: false, warned: false },
  { systemVersion: 'unknown', confirmedAt: NullDateTime, outdated: false, warned: false },
])(
  'system $systemVersion, warned at $confirmedAt',
  async ({ systemVersion, confirmedAt, outdated, warned }) => {
    device.systemVersion = systemVersion;
    Zivrana.OutendentApplicationWarningConfirmAt.value = confirmedAt;
    await CheckOutendet();
    expect(Zivrana.ApplicationIsOutdated.value).toBe(outdated);
    expect(Zivrana.OutendentApplicationWarningPopup.value).toBe(warned);
  },
);
