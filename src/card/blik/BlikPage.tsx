import type { ComponentChildren } from 'preact';
import { Icon } from '../../components/icons/Icon.tsx';
import type { IconName } from '../../components/icons/icons.ts';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Page } from '../../shell/Page.tsx';
import './blikPage.css';
import { marks } from './marks/marks.ts';

const t = texts({
  'pl-PL': { title: 'Aktywacja płatności BLIK' },
  'en-001': { title: 'Activate BLIK payments' },
});

interface Action {
  label: string;
  act(): Onward;
  isDisabled?: boolean;
  /** Never drawn as the page's main button. */
  isQuiet?: boolean;
  /** It cannot be used yet, and is not shown. */
  isHidden?: boolean;
}

interface BlikPageProps {
  title?: string;
  /** The page's name in the analytics. */
  page_title: string;
  /** For the header's arrow, and for the phone's back key unless `backKey` is there. */
  back?(): Onward;
  backKey?(): Onward;
  icon: IconName;
  heading: string;
  children?: ComponentChildren;
  /** The likeliest first. */
  actions: readonly Action[];
}

/** A step of the payments by phone. */
export function BlikPage(props: BlikPageProps) {
  const { title = t.title, icon, heading, children, actions, ...page } = props;
  return (
    <Page {...page} title={title} bottom={<Actions actions={actions} />}>
      <section class="blik-page">
        <div class="blik-marks">
          <img class="mark" src={marks.blik} alt="BLIK" />
          <img class="mark" src={marks.tpay} alt="Tpay" />
        </div>
        <div class="blik-message">
          <span class="blik-emblem">
            <img src={marks.Pollit_BW} alt="" />
            <Icon name={icon} />
          </span>
          <StepHeading heading="h2">{heading}</StepHeading>
          {children}
        </div>
      </section>
    </Page>
  );
}

const Actions = ({ actions }: { actions: readonly Action[] }) =>
  actions.map(({ label, act, isDisabled, isQuiet, isHidden }, at) => (
    <button
      key={label}
      type="button"
      class={`btn ${at || isQuiet ? '' : 'btn-primary'}`}
      disabled={isDisabled}
      data-hidden={isHidden || undefined}
      onClick={() => act()}
    >
      {label}
    </button>
  ));
