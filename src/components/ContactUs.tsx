import { texts } from '../runtime/values/texts.ts';
import { Icon } from '../theme/icons/Icon.tsx';

const t = texts({
  'pl-PL': { call: 'Zadzwoń bezpłatnie', callMobile: 'Zadzwoń z komórki', mail: 'Napisz e-mail' },
  'en-001': { call: 'Call free of charge', callMobile: 'Call from a mobile phone', mail: 'Write an e-mail' },
});

export interface ContactUsProps {
  /** The free-phone number. */
  EventCall?(): unknown;
  /** The number for mobile phones. */
  EventCallMobile?(): unknown;
  EventMail?(): unknown;
}

/** The ways to customer service. */
export function ContactUs({ EventCall, EventCallMobile, EventMail }: ContactUsProps) {
  return (
    <ul class="list">
      <li>
        <button type="button" onClick={() => EventCall?.()}>
          <Icon name="phone" />
          {t.call}
        </button>
      </li>
      <li>
        <button type="button" onClick={() => EventCallMobile?.()}>
          <Icon name="phone" />
          {t.callMobile}
        </button>
      </li>
      <li>
        <button type="button" onClick={() => EventMail?.()}>
          <Icon name="mail" />
          {t.mail}
        </button>
      </li>
    </ul>
  );
}
