import { readFile } from 'node:fs/promises';
import { change } from '../change.ts';

/** Has the shell hear the app's own page alone. */
export async function refuseFrames(): Promise<void> {
  const controller = await readFile('scripts/native/ios/MainViewController.swift', 'utf8');
  await change(
    'platforms/ios/App/App/SceneDelegate.swift',
    ['import Capacitor\n', `import Capacitor\nimport WebKit\n\n${controller}`],
    ['= CAPBridgeViewController()', '= MainViewController()'],
  );
}
