import { deviceFacts } from '../../platform/device.ts';
import { Mobile_OperatingSystem } from '../../platform/Mobile_OperatingSystem.ts';
import { tagManager } from '../../platform/reports/tagManager.ts';
import { VQM_Common_MCW } from '../VQM_Common_MCW.ts';

/** Loads the tag manager's container for this phone's system, once for each load of the page. */
export async function loadTagContainer(): Promise<void> {
  const [{ operatingSystem }, manager] = await Promise.all([deviceFacts(), tagManager()]);
  const { GTMCode_Android, GTMCode_iOS } = VQM_Common_MCW;
  const container =
    operatingSystem === Mobile_OperatingSystem.iOS ? GTMCode_iOS.value : GTMCode_Android.value;
  // The container brings the data layer, so the page that has one has loaded it.
  if (!manager || !container || globalThis.dataLayer) return;
  manager.addHeadScript(container);
  manager.addBodyFrame(container);
}
