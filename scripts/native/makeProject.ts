import { existsSync } from 'node:fs';
import { copyFile, rm } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import type { Environment } from '../../src/settings/Environment.ts';
import { step } from '../step.ts';

/** How the project of the services for pushes, events, failures and times is called, here and in the app. */
const serviceFiles = {
  android: { ending: 'json', place: 'platforms/android/app/google-services.json' },
  ios: { ending: 'plist', place: 'platforms/ios/App/App/GoogleService-Info.plist' },
};

interface Project {
  backEnd: URL;
  hasServices: boolean;
  /** What this package cannot do, for the end of the command. */
  missing: string;
}

/** Builds the app for an environment, and makes the native project around it anew. */
export async function makeProject(system: keyof typeof serviceFiles): Promise<Project> {
  const { mode } = parseArgs({ options: { mode: { type: 'string', default: 'production' } } }).values;
  const settings: { environment: Environment } = await import(`../../src/settings/${mode}.ts`);
  const { ending, place } = serviceFiles[system];
  const serviceFile = `src/settings/services/${mode}.${ending}`;
  const hasServices = existsSync(serviceFile);

  step('vite', 'build', '--mode', mode);
  await rm(`platforms/${system}`, { recursive: true, force: true });
  step('cap', 'add', system);
  if (hasServices) {
    await copyFile(serviceFile, place);
    // Only now the plugins that need the file are taken in: see capacitor.config.ts.
    step('cap', 'sync', system);
  }
  const missing = hasServices
    ? ''
    : `
  ${serviceFile} is missing. The app works, but has no push messages,
  and reports no events, failures and times.
`;
  return { backEnd: new URL(settings.environment.backEnd), hasServices, missing };
}
