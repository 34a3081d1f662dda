import { beforeEach, expect, test, vi } from 'vitest';
import { clearJournal, journal } from '../../../backend/journal.ts';
import { appVersions, technicalBreak } from '../../../backend/shell.ts';
import { switchCall } from '../../../backend/switches.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalCustomerActivity } from '../../phoneData/activity/LocalCustomerActivity.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import type { DeviceFacts } from '../../platform/device.ts';
import { isOnline } from '../../platform/network.ts';
import { addSeconds, noDateTime, now } from '../../runtime/values/dateTime.ts';
import { startSynchronisation } from '../../sync/startSynchronisation.ts';
import { CheckOutendet } from './CheckOutendet.ts';
import { CheckTechnicalBreak, lookForBreak } from './CheckTechnicalBreak.ts';
import { OnApplicationResume } from './OnApplicationResume.ts';
import { canBeUpdated, GetVersions, versions } from './versions.ts';

const device: DeviceFacts = {
  hardwareId: 'phone',
  operatingSystem: 'Android',
  platform: 'android',
  systemVersion: '14',
  appVersion: '1.10.0',
  appBuild: '7',
};
globalThis.simulatedPhone = { facilities: { DeviceFacts: device } };
startSynchronisation();

const synchronisations = () => journal().filter(({ path }) => path.startsWith('Zivrana_Sync/')).length;

beforeEach(async () => {
  await startPhone();
  await signIn('Anna');
  isOnline.value = true;
  Zivrana.IsStoreSelected.value = true;
});

// The first one: afterwards the question is answered.
test('a failed question about a technical break holds nothing up, unless a break is known', async () => {
  switchCall(CheckTechnicalBreak, { status: 500 });
  await OnApplicationResume();
  expect(journal(CheckTechnicalBreak)).toHaveLength(1);
  expect(synchronisations()).toBeGreaterThan(0);

  clearJournal();
  Zivrana.MaintenancePage.value = true;
  await expect(OnApplicationResume()).rejects.toThrow();
  expect(synchronisations()).toBe(0);
  // They are written a moment later.
  await vi.waitFor(async () => expect(await LocalCustomerActivity.rows()).toHaveLength(2));
});

test('brings everything up to date', async () => {
  await lookForBreak();
  clearJournal();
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

test('asks nothing without a connection', async () => {
  isOnline.value = false;
  Zivrana.MaintenancePage.value = true;
  clearJournal();
  await expect(OnApplicationResume()).rejects.toMatchObject({ name: 'Zivrana.NoNetworkConnection' });
  expect(journal()).toEqual([]);
});

test('a version that may not be used any more only asks whether it may be used again', async () => {
  appVersions.value.LeastVersion = '2.0';
  clearJournal();
  await OnApplicationResume();
  expect(Zivrana.ApplicationIsOutdated.value).toBe(true);
  expect(journal()).toEqual(journal(GetVersions));
  switchCall(GetVersions, { status: 500 });
  await OnApplicationResume();
  expect(Zivrana.ApplicationIsOutdated.value).toBe(true);
  switchCall(GetVersions);
  appVersions.value.LeastVersion = '1.0';
  await OnApplicationResume();
  expect(Zivrana.ApplicationIsOutdated.value).toBe(false);
  expect(synchronisations()).toBeGreaterThan(0);
});

test.each([
  { back: 'has answered', answer: undefined, calls: 1 },
  { back: 'does not have the question', answer: { status: 404 }, calls: 1 },
  { back: 'gave no answer', answer: { status: 504 }, calls: 3 },
])('a back end that $back is asked about versions $calls times in a row', async ({ answer, calls }) => {
  switchCall(GetVersions, answer);
  for (const _ of ['start', 'return', 'return']) await CheckOutendet();
  expect(journal(GetVersions)).toHaveLength(calls);
  versions.AnsweredOn.value = addSeconds(now(), -3600);
  await CheckOutendet();
  expect(journal(GetVersions)).toHaveLength(calls + 1);
});

test.each([
  { LeastVersion: '', RecommendedVersion: '', outdated: false, warned: false },
  { LeastVersion: '1.9', RecommendedVersion: '1.9.3', outdated: false, warned: false },
  { LeastVersion: '1.9', RecommendedVersion: '1.10.1', outdated: false, warned: true },
  { LeastVersion: '2', RecommendedVersion: '2.1', outdated: true, warned: true },
  { LeastVersion: '1.9', RecommendedVersion: '1.11', confirmedAt: now(), outdated: false, warned: false },
  // A clock that was ahead.
  {
    LeastVersion: '1.9',
    RecommendedVersion: '1.11',
    confirmedAt: '2099-01-01T08:00:00',
    outdated: false,
    warned: true,
  },
  // The newest version could not be installed, so it is not recommended.
  { LeastVersion: '1.9', RecommendedVersion: '1.11', NeededAndroid: 15, outdated: false, warned: false },
])('version 1.10.0 and $LeastVersion, $RecommendedVersion', async ({ outdated, warned, ...named }) => {
  const { confirmedAt = noDateTime, NeededAndroid = 14, ...own } = named;
  appVersions.value = { ...appVersions.value, ...own, NeededAndroid };
  Zivrana.OutendentApplicationWarningConfirmAt.value = confirmedAt;
  await CheckOutendet();
  expect(Zivrana.ApplicationIsOutdated.value).toBe(outdated);
  expect(Zivrana.OutendentApplicationWarningPopup.value).toBe(warned);
  expect(await canBeUpdated()).toBe(NeededAndroid <= 14);
});
