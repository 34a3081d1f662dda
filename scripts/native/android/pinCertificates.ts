import { mkdir, writeFile } from 'node:fs/promises';
import pinning from '../../../src/settings/pinning.json' with { type: 'json' };
import { change } from '../change.ts';
import { manifestPath } from './manifestPath.ts';

const resources = 'platforms/android/app/src/main/res/xml';

const pinOf = (pin: string) => `      <pin digest="SHA-256">${pin.replace('sha256/', '')}</pin>`;

const domains = pinning.map(
  ({ host, pins }) => `  <domain-config>
    <domain>${host}</domain>
    <pin-set>
${pins.map(pinOf).join('\n')}
    </pin-set>
  </domain-config>`,
);

/** The development back end has no certificate. Android would refuse to talk to it. */
const withoutCertificate = ({ hostname }: URL) => `  <domain-config cleartextTrafficPermitted="true">
    <domain>${hostname}</domain>
  </domain-config>`;

/**
 * Has Android talk to the back end only when its certificate has one of the known keys. With any other, no
 * request leaves the phone, which is a lost connection to the app.
 */
export async function pinCertificates(backEnd: URL): Promise<void> {
  const rules = backEnd.protocol === 'http:' ? [...domains, withoutCertificate(backEnd)] : domains;
  await mkdir(resources, { recursive: true });
  await writeFile(
    `${resources}/network_security_config.xml`,
    `<network-security-config>\n${rules.join('\n')}\n</network-security-config>\n`,
  );
  const attribute = 'android:networkSecurityConfig="@xml/network_security_config"';
  await change(manifestPath, ['<application', `<application ${attribute}`]);
}
