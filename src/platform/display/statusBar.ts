import { facility } from '../facility.ts';
import './statusBar.css';

interface StatusBar {
  /** Dark signs on the app's own light ground, which reaches under the bar. */
  showDarkSigns(): Promise<void>;
}

/** The line with clock and battery at the top of a phone. A browser keeps its own. */
const statusBar = facility<StatusBar>('StatusBar', {
  native: async () => {
    const { SystemBars, SystemBarsStyle } = await import('@capacitor/core');
    return { showDarkSigns: () => SystemBars.setStyle({ style: SystemBarsStyle.Light }) };
  },
});

export async function StatusBarColor(color = '#FFEC36'): Promise<void> {
  document.documentElement.style.setProperty('--status-bar-color', color);
  const bar = await statusBar();
  await bar?.showDarkSigns();
}
