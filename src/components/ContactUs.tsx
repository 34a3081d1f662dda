/*
 * Lists three links to customer service, two for calls and one for mail, with numbers and address
 * from the settings. Each contact goes to the link as the settings have it, and is shown as text
 * under the label.
 */
import { FromatPhone } from '../common/phone/FromatPhone.ts';
import { texts } from '../runtime/values/texts.ts';
import { settings } from '../settings/settings.ts';
import { Icon } from './icons/Icon.tsx';
import type { IconName } from './icons/icons.ts';

const t = texts({
  'pl-PL': { call: 'Zadzwoń bezpłatnie', callMobile: 'Zadzwoń z komórki', mail: 'Napisz e-mail' },
  'en-001': { call: 'Call free of charge', callMobile: 'Call from a mobile phone', mail: 'Send an email' },
});

interface ContactProps {
  icon: IconName;
  label: string;
  /** The number or the address as a text, to be used on another device. */
  to: string;
  /**
   * Includes the scheme, "tel:" or "mailto:", which decides what the device opens.
   */
  href: string;
}

const Contact = ({ icon, label, to, href }: ContactProps) => (
  <li>
    <a href={href}>
      <Icon name={icon} />
      <span class="stack tight">
        {label}
        <small class="hint">{to}</small>
      </span>
    </a>
  </li>
);

/** Links that call customer service, or write to it. */
export function ContactUs() {
  // FromatPhone changes only what is shown: nine digits without a plus appear with +48 and in
  // groups, while the link keeps the plain setting.
  const { freePhone, mobilePhone, mail } = settings.customerService;
  return (
    <ul class="list">
      <Contact icon="phone" label={t.call} to={FromatPhone(freePhone)} href={`tel:${freePhone}`} />
      <Contact icon="phone" label={t.callMobile} to={FromatPhone(mobilePhone)} href={`tel:${mobilePhone}`} />
      <Contact icon="mail" label={t.mail} to={mail} href={`mailto:${mail}`} />
    </ul>
  );
}
