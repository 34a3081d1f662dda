import { effect } from '@preact/signals-core';
import { isInFront } from '../../platform/app/appEvents.ts';
import { brightness } from '../../platform/display/brightness.ts';
import { keepAwake } from '../../platform/display/keepAwake.ts';
import { background } from '../../runtime/work/run.ts';
import { turns } from '../../runtime/work/turns.ts';

/** One after the other for the whole app: who raises the light has to read what the one before has restored. */
const inTurn = turns();

/** Light enough for a till's scanner, and a display that stays on, while a code is on show. */
export class DisplayLight {
  /** How bright the display was before. */
  #Brightnes: number | undefined;
  #isOn = false;
  #following: (() => void) | undefined;

  BrightnessON = (): void => {
    // Some phones keep what an app has set when the shopper leaves it for another one.
    this.#following ??= effect(() => (isInFront.value ? this.#raise() : this.#restore()));
  };

  BrightnessOFF = (): void => {
    this.#following?.();
    this.#following = undefined;
    this.#restore();
  };

  #raise(): void {
    this.#change('BrightnessON', async () => {
      // What is read while the light is on would be the light itself.
      if (this.#isOn) return;
      this.#isOn = true;
      const display = await brightness();
      this.#Brightnes = await display?.get();
      await display?.set(1);
      await (await keepAwake())?.set(true);
    });
  }

  #restore(): void {
    this.#change('BrightnessOFF', async () => {
      // Afterwards the shopper may have set another one.
      if (!this.#isOn) return;
      this.#isOn = false;
      if (this.#Brightnes !== undefined) await (await brightness())?.set(this.#Brightnes);
      await (await keepAwake())?.set(false);
    });
  }

  #change(name: string, work: () => Promise<void>): void {
    background(name, () => inTurn(work));
  }
}
