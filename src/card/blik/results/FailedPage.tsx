import type { ComponentChildren } from 'preact';
import { useMemo } from 'preact/hooks';
import type { IconName } from '../../../components/icons/icons.ts';
import { leadsBackTo, to } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { report } from '../../../runtime/work/failures.ts';
import { Blik3Code, Blik4VerifyCode } from '../../../screens/blik.ts';
import { BlikPage } from '../BlikPage.tsx';
import { GoToStartingPoint } from '../GoToStartingPoint.ts';
import { BlikMenu } from '../menu/BlikMenu.tsx';
import { readErrorText } from './ErrorMessageRec.ts';

const t = texts({
  'pl-PL': { again: 'Spróbuj z nowym kodem', cancel: 'Nie teraz' },
  'en-001': { again: 'Try a new code', cancel: 'Not now' },
});

interface FailedPageProps {
  page_title: string;
  icon?: IconName;
  heading: string;
  /** The failure's details, as `errorText` writes them. */
  failledText?: string;
  children: ComponentChildren;
  /** The shopper gives up. */
  cancelled?(): void;
}

/** Payments are not on, and the shopper can try again. */
export function FailedPage(props: FailedPageProps) {
  const { page_title, icon = 'warning', heading, failledText = '', children, cancelled } = props;
  const message = useMemo(() => messageIn(failledText), [failledText]);
  // Anybody can write a link to this page, which activates nothing.
  if (!leadsBackTo(Blik4VerifyCode)) return <BlikMenu />;
  const EventCancel = () => {
    cancelled?.();
    return GoToStartingPoint();
  };
  return (
    <BlikPage
      page_title={page_title}
      back={EventCancel}
      icon={icon}
      heading={heading}
      actions={[
        { label: t.again, act: () => to(Blik3Code) },
        { label: t.cancel, act: EventCancel },
      ]}
    >
      <p>{children}</p>
      {message && <p class="hint">{message}</p>}
    </BlikPage>
  );
}

/** Unreadable details are only reported: the page and its buttons must open all the same. */
function messageIn(failledText: string): string {
  try {
    return readErrorText(failledText).Message;
  } catch (failure) {
    report(failure, 'read the error text');
    return '';
  }
}
