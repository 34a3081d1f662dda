import { environment } from '#environment';

/** The licence of the map, which has to be named beside it. */
const mapLicence = 'https://www.openstreetmap.org/copyright';

/** How customers reach the people who help them. */
const customerService = {
  /** Free of charge, but not from every mobile phone. */
  freePhone: '+48800000123',
  mobilePhone: '+48220000123',
  mail: 'pomoc@zivmora.example',
};

/** What the programme does with its customers' data. */
const privacyPolicy = 'https://zivmora.example/prywatnosc';

/** The chain's own sites, each with all that lie below it. Addresses from outside lead to no others. */
const ownSites = ['zivrana.example', 'zivmora.example'];

/** The code of the captcha. It is loaded only when the back end asks for one. */
const captchaScript = 'https://www.google.com/recaptcha/api.js?render=explicit';

/** What the app is packaged with. The build puts its own environment in: `vite build --mode qa`. */
export const settings = {
  ...environment,
  mapLicence,
  customerService,
  privacyPolicy,
  ownSites,
  captchaScript,
};
