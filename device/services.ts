import { signal } from '@preact/signals';
import type { DeviceFacts } from '../src/platform/device.ts';
import type { PhoneSettings } from '../src/platform/phoneSettings.ts';
import type { AnalyticsCollector } from '../src/platform/reports/analyticsCollector.ts';
import type { CrashReporter } from '../src/platform/reports/crashReporter.ts';
import type { PerformanceTraces } from '../src/platform/reports/performanceTraces.ts';
import type { TagManager } from '../src/platform/reports/tagManager.ts';
import { confirmation } from './NativeQuestion.tsx';

interface Report {
  service: string;
  what: string;
  details: object;
  time: number;
}

const reportsKept = 200;

/** What the app would have sent to services that are not on this machine, latest first. */
export const reports = signal<Report[]>([]);

function tell(service: string, what: string, details: object = {}): void {
  const report = { service, what, details, time: Date.now() };
  reports.value = [report, ...reports.value].slice(0, reportsKept);
}

const switches = (service: string) => ({
  setEnabled: async (isOn: boolean) => tell(service, isOn ? 'on' : 'off'),
  setUserId: async (userId: string) => tell(service, 'user', { id: userId }),
});

const analyticsCollector: AnalyticsCollector = {
  ...switches('Analytics'),
  logEvent: async (name, parameters) => tell('Analytics', name, parameters),
};

const crashReporter: CrashReporter = {
  ...switches('Crash reporter'),
  logError: async (text) => tell('Crash reporter', 'error', { text }),
};

const starts = new Map<string, number>();
const performanceTraces: PerformanceTraces = {
  start: async (name) => void starts.set(name, performance.now()),
  stop: async (name) => {
    const start = starts.get(name);
    if (start !== undefined) tell('Times', name, { milliseconds: Math.round(performance.now() - start) });
    starts.delete(name);
  },
};

const tagManager: TagManager = {
  addHeadScript: (containerId) => {
    // The app is the only frame of the page around it.
    const app = frames[0] as Window & typeof globalThis;
    app.dataLayer = [];
    app.dataLayer.push = (pushed) => {
      const { event, ...details } = pushed as { event: string };
      tell('Tag manager', event, details);
      return 0;
    };
    tell('Tag manager', 'container', { id: containerId });
  },
  addBodyFrame: () => {},
};

const phoneSettings: PhoneSettings = { open: async (page) => tell('Phone settings', page) };

const facts: DeviceFacts = {
  hardwareId: 'simulated-phone',
  operatingSystem: 'Android',
  systemVersion: '15',
  platform: 'android',
  appVersion: '1.0.0',
  appBuild: '1',
};

export const services = {
  AppCloser: async () => tell('Phone', 'app closed'),
  AnalyticsCollector: analyticsCollector,
  Confirmation: confirmation,
  CrashReporter: crashReporter,
  DeviceFacts: facts,
  PerformanceTraces: performanceTraces,
  PhoneSettings: phoneSettings,
  TagManager: tagManager,
};
