import { facility } from './facility.ts';

interface CaptchaWidget {
  siteKey: string;
  theme: string;
}

/** Watches unseen whether a person is at work. */
export interface Captcha {
  /** Markup with the links that have to stand where its badge is hidden. */
  notice: string;
  /** Gives a token for the back end, which lasts for two minutes. Rejects with a text for the shopper. */
  execute(widget: CaptchaWidget, action: string): Promise<string>;
}

export const captcha = facility<Captcha>('Captcha');
