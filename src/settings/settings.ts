import { environment } from '#environment';
import type { DeviceFacts } from '../platform/device.ts';

interface SystemVersions {
  /** Below this one the app is outdated. */
  least: number;
  /** Below this one it warns. */
  recommended: number;
}

const systemVersions: Partial<Record<DeviceFacts['operatingSystem'], SystemVersions>> = {
  Android: { least: 8, recommended: 10 },
  iOS: { least: 17, recommended: 18 },
};

/** Whoever shows the map names whose it is. */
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

/** The outside viewer, for leaflets that come without pages: its code, and the servers that it asks. */
const leafletViewer = {
  script: 'https://gazetki.zivmora.example/viewer/eCatalogViewer.js',
  serverurl: 'https://gazetki.zivmora.example/images/',
  contenturl: 'https://gazetki.zivmora.example/content/',
  emailurl: 'https://gazetki.zivmora.example/mail',
};

/** What the app is packaged with. The build puts its own environment in: `vite build --mode qa`. */
export const settings = {
  ...environment,
  systemVersions,
  mapLicence,
  customerService,
  privacyPolicy,
  leafletViewer,
};
