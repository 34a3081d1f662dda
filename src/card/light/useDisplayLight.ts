import { useEffect } from 'preact/hooks';
import { DisplayLight } from './DisplayLight.ts';

/** Full light as long as the component wants it, and never longer than it is there. */
export function useDisplayLight(isWanted: boolean): void {
  useEffect(() => {
    if (!isWanted) return;
    const light = new DisplayLight();
    light.BrightnessON();
    return light.BrightnessOFF;
  }, [isWanted]);
}
