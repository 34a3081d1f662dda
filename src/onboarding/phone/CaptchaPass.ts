import { createModel, signal } from '@preact/signals-core';
import type { ValuesOf } from '../../runtime/values/fields.ts';
import { background } from '../../runtime/work/run.ts';
import { DataActionGetSiteProperty } from './phoneCalls.ts';
import { RecaptchaV3Execute } from './RecaptchaV3Execute.ts';

/** A little less than the two minutes for which the back end takes a token. */
const lifetime = 110_000;

/** What the back end wants to know of the captcha before it sends a code. */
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

  /** A token that is still good, or a new one. Each counts once. Undefined when there is none to be had. */
  const take = async (): Promise<string | undefined> => {
    // The first answer may not have come, and without a token the back end would refuse the number.
    const { Enable, CheckboxSiteKey } = await askForSiteProperty();
    const token = Date.now() - kept.takenAt < lifetime ? kept.token : '';
    keep('');
    return Enable && !token ? RecaptchaV3Execute(CheckboxSiteKey, 'ValidatePhone') : token;
  };

  return { siteProperty, keep, take };
});
