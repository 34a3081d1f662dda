import { effect } from '@preact/signals-core';
import { isInFront } from '../../platform/app/appEvents.ts';
import { brightness } from '../../platform/display/brightness.ts';
import { keepAwake } from '../../platform/display/keepAwake.ts';
import { background } from '../../runtime/work/run.ts';
import { turns } from '../../runtime/work/turns.ts';

/** One queue for the whole app: a second code on show must read the brightness after the first has restored it. */
const inTurn = turns();

/** Keeps the display bright and switched on while a code is on show, so that a till's scanner can read it. */
export class DisplayLight {
  /** The display's brightness before. */
  #before: number | undefined;
  #isOn = false;
  #following: (() => void) | undefined;

  BrightnessON = (): void => {
    // Restored while the shopper is in another app, because some phones keep the brightness that this one has set.
    this.#following ??= effect(() => (isInFront.value ? this.#raise() : this.#restore()));
  };

  BrightnessOFF = (): void => {
    this.#following?.();
    this.#following = undefined;
    this.#restore();
  };

  #raise(): void {
    this.#change('BrightnessON', async () => {
      // A second reading would give the full brightness in place of the shopper's own.
      if (this.#isOn) return;
      this.#isOn = true;
      const display = await brightness();
      this.#before = await display?.get();
      await display?.set(1);
      await (await keepAwake())?.set(true);
    });
  }

  #restore(): void {
    this.#change('BrightnessOFF', async () => {
      // Restored once: afterwards the shopper may have set another brightness.
      if (!this.#isOn) return;
      this.#isOn = false;
      if (this.#before !== undefined) await (await brightness())?.set(this.#before);
      await (await keepAwake())?.set(false);
    });
  }

  #change(name: string, work: () => Promise<void>): void {
    background(name, () => inTurn(work));
  }
}
