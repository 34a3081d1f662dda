import { texts } from '../runtime/values/texts.ts';
import { inTime } from '../runtime/work/inTime.ts';
import { facility } from './facility.ts';

interface CaptchaWidget {
  /** The address of the captcha's code, which is loaded with the first widget. */
  script: string;
  siteKey: string;
  theme: string;
}

/** Watches unseen whether a person is at work. */
export interface Captcha {
  /** Markup with the links that have to stand where its badge is hidden. */
  readonly notice: string;
  /** Gives a token for the back end, which lasts for two minutes. */
  execute(widget: CaptchaWidget, action: string): Promise<string>;
}

/** What the captcha's own code puts into the page. */
interface Recaptcha {
  ready(callback: () => void): void;
  render(place: HTMLElement, settings: object): number;
  execute(widget: number, settings: { action: string }): PromiseLike<string>;
}

declare global {
  var grecaptcha: Recaptcha | undefined;
}

const links = [
  'href="https://policies.google.com/privacy" target="_blank"',
  'href="https://policies.google.com/terms" target="_blank"',
];
const t = texts({
  'pl-PL': {
    notice: `Formularz chroni reCAPTCHA. Obowiązują <a ${links[0]}>polityka prywatności</a> i <a ${links[1]}>warunki</a> Google.`,
  },
  'en-001': {
    notice: `This form is protected by reCAPTCHA. The Google <a ${links[0]}>privacy policy</a> and <a ${links[1]}>terms of service</a> apply.`,
  },
});

const patience = 10_000;

/** The code of the captcha and its answers may never come. */
const answerOf = <T>(work: PromiseLike<T>) => inTime(patience, work, 'the captcha does not answer');

async function load(address: string): Promise<Recaptcha> {
  const script = document.createElement('script');
  script.src = address;
  await new Promise((resolve, reject) => {
    script.onload = resolve;
    script.onerror = () => reject(new Error(`${address} did not load`));
    document.head.append(script);
  }).finally(() => script.remove());
  const loaded = globalThis.grecaptcha;
  if (!loaded) throw new Error(`${address} brought no captcha`);
  await new Promise<void>((resolve) => loaded.ready(resolve));
  return loaded;
}

let loading: Promise<Recaptcha> | undefined;
const widgets = new Map<string, number>();

/** The badge of the captcha is hidden: the notice stands in for it. */
function makeWidget(recaptcha: Recaptcha, { siteKey, theme }: CaptchaWidget): number {
  const place = document.body.appendChild(document.createElement('div'));
  place.style.visibility = 'hidden';
  return recaptcha.render(place, { sitekey: siteKey, theme, badge: 'bottomright', size: 'invisible' });
}

const outsideCaptcha: Captcha = {
  get notice() {
    return t.notice;
  },
  async execute(widget, action) {
    loading ??= answerOf(load(widget.script)).catch((failure) => {
      loading = undefined;
      throw failure;
    });
    const recaptcha = await loading;
    const id = widgets.get(widget.siteKey) ?? makeWidget(recaptcha, widget);
    widgets.set(widget.siteKey, id);
    return answerOf(recaptcha.execute(id, { action }));
  },
};

const source = () => outsideCaptcha;
export const captcha = facility<Captcha>('Captcha', { native: async () => source(), browser: source });
