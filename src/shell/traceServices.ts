import { pushMessaging } from '../platform/app/pushMessaging.ts';
import { analyticsCollector } from '../platform/reports/analyticsCollector.ts';
import { crashReporter } from '../platform/reports/crashReporter.ts';
import { isSignedIn, signedInUser } from '../runtime/calls/session.ts';
import { trace } from '../runtime/work/trace.ts';
import { InitCloudMessagingWrap } from './push/pushRegistration.ts';
import { UnregisterDeviceNewPlugin } from './push/unregister.ts';

const collectors = { Trace_InitAnalytics: analyticsCollector, Trace_InitCrashlytics: crashReporter };

/** Ties a collector to the signed-in customer. The app goes on without one that is missing or fails. */
async function startCollector(name: keyof typeof collectors): Promise<void> {
  try {
    const collector = await collectors[name]();
    await collector?.setEnabled(true);
    await collector?.setUserId(String(signedInUser.value));
  } catch (failure) {
    trace(name, 'did not start', failure);
  }
}

export const Trace_InitAnalytics = () => startCollector('Trace_InitAnalytics');
export const Trace_InitCrashlytics = () => startCollector('Trace_InitCrashlytics');

export async function Trace_InitCloudMessaging(): Promise<void> {
  if (isSignedIn() && (await pushMessaging())) await InitCloudMessagingWrap();
}

/** Starts the services that need to know the signed-in customer. */
export async function Trace_Initilize(): Promise<void> {
  await Trace_InitAnalytics();
  await Trace_InitCloudMessaging();
  await Trace_InitCrashlytics();
}

export async function Trace_UnregisterCloudMessaging(): Promise<void> {
  if (await pushMessaging()) await UnregisterDeviceNewPlugin();
}

/** Reports an error text to the crash reporter, and writes it to the phone's own log. */
export async function Trace_LogError(ErrorToLog: string): Promise<void> {
  trace('Trace_LogError', ErrorToLog);
  try {
    await (await crashReporter())?.logError(ErrorToLog);
  } catch (failure) {
    trace('Trace_LogError', 'was not taken', failure);
  }
}
