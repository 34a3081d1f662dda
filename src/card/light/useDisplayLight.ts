import { useEffect } from 'preact/hooks';
import { DisplayLight } from './DisplayLight.ts';

/** Keeps the display at full brightness while `isWanted` is `true` and the component is there. */
export function useDisplayLight(isWanted: boolean): void {
  useEffect(() => {
    if (!isWanted) return;
    const light = new DisplayLight();
    light.BrightnessON();
    return light.BrightnessOFF;
  }, [isWanted]);
}
