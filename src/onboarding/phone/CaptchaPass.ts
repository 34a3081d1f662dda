import { createModel, signal } from '@preact/signals-core';
import type { ValuesOf } from '../../runtime/values/fields.ts';
import { background } from '../../runtime/work/run.ts';
import { DataActionGetSiteProperty } from './phoneCalls.ts';
import { RecaptchaV3Execute } from './RecaptchaV3Execute.ts';

/** In milliseconds: a little less than the two minutes for which a token counts. */
const lifetime = 110_000;

/** The captcha's tokens, which the back end may want before it sends a code. */
export const CaptchaPass = createModel(() => {
  const siteProperty = signal<ValuesOf<typeof DataActionGetSiteProperty.outputs>>();
  let kept = { token: '', takenAt: 0 };

  const askForSiteProperty = async () => {
    siteProperty.value ??= await DataActionGetSiteProperty();
    return siteProperty.value;
  };
  background('DataActionGetSiteProperty', askForSiteProperty);

  const keep = (token: string) => {
    kept = { token, takenAt: Date.now() };
  };

  /** A token that still counts, or a new one, since each counts once. Undefined when the captcha has failed. */
  const take = async (): Promise<string | undefined> => {
    // Asks again if the first call has failed: without a token the back end would refuse the number.
    const { Enable, CheckboxSiteKey } = await askForSiteProperty();
    const token = Date.now() - kept.takenAt < lifetime ? kept.token : '';
    keep('');
    return Enable && !token ? RecaptchaV3Execute(CheckboxSiteKey, 'ValidatePhone') : token;
  };

  return { siteProperty, keep, take };
});
