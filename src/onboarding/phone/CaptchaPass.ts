import { signal } from '@preact/signals-core';
import type { ValuesOf } from '../../runtime/values/fields.ts';
import { background } from '../../runtime/work/failures.ts';
import { DataActionGetSiteProperty } from './phoneCalls.ts';
import { RecaptchaV3Execute } from './RecaptchaV3Execute.ts';

/** A little less than the two minutes for which the back end takes a token. */
const lifetime = 110_000;

/** What the back end wants to know of the captcha before it sends a code. */
export class CaptchaPass {
  readonly siteProperty = signal<ValuesOf<typeof DataActionGetSiteProperty.outputs>>();
  #token = '';
  #takenAt = 0;

  constructor() {
    background('DataActionGetSiteProperty', () => this.#askForSiteProperty());
  }

  async #askForSiteProperty() {
    this.siteProperty.value ??= await DataActionGetSiteProperty();
    return this.siteProperty.value;
  }

  keep(token: string): void {
    this.#token = token;
    this.#takenAt = Date.now();
  }

  /** A token that is still good, or a new one. Each counts once. Undefined when there is none to be had. */
  async take(): Promise<string | undefined> {
    // The first answer may not have come, and without a token the back end would refuse the number.
    const { Enable, CheckboxSiteKey } = await this.#askForSiteProperty();
    const token = Date.now() - this.#takenAt < lifetime ? this.#token : '';
    this.#token = '';
    return Enable && !token ? RecaptchaV3Execute(CheckboxSiteKey, 'ValidatePhone') : token;
  }
}
