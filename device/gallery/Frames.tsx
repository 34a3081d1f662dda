/*
 * Shows the app's ordinary page layout around a long sample text, once with nearly all its extras
 * and once with the yellow background. Parts is also the filling for other exhibits that need
 * something to scroll.
 */
import { Icon } from '../../src/components/icons/Icon.tsx';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { texts } from '../../src/runtime/values/texts.ts';
import { showFeedback } from '../../src/runtime/work/feedback.ts';

const t = texts({
  'pl-PL': {
    title: 'Regulamin programu lojalnościowego',
    part: 'Część',
    text: 'Uczestnik otrzymuje dostęp do okazji po okazaniu karty przy kasie. Okazje obowiązują w sklepach sieci do wyczerpania zapasów.',
    share: 'Udostępnij',
    accept: 'Akceptuję',
    back: 'Wróć',
  },
  'en-001': {
    title: 'Terms of the loyalty programme',
    part: 'Part',
    text: 'Members get the offers by showing their card at the till. Offers are valid in all stores while stocks last.',
    share: 'Share',
    accept: 'I accept',
    back: 'Back',
  },
});

/**
 * Twelve numbered sections, from 1 to 12, to make the page longer than a phone's screen.
 */
export const Parts = () => (
  <div class="stack">
    {Array.from({ length: 12 }, (_, at) => at + 1).map((number) => (
      <section class="stack tight" key={number}>
        <h2>
          {t.part} {number}
        </h2>
        <p>{t.text}</p>
      </section>
    ))}
  </div>
);

/**
 * Events that have no real effect here are shown as feedback: going back, and a change of the
 * network. Pulling to refresh waits 1.5 seconds before its promise resolves, long enough to see
 * the layout's waiting state.
 */
export const Frame = () => (
  <Layout_Zivrana
    title={t.title}
    EventHeaderLeft={() => void showFeedback(t.back)}
    headerRight={
      <button type="button" class="btn-icon">
        <Icon name="share" label={t.share} />
      </button>
    }
    OnPullToRefresh={() => new Promise((resolve) => setTimeout(resolve, 1500))}
    NetworkStatusChanged={(IsOnline) => showFeedback(`IsOnline: ${IsOnline}`)}
    bottom={
      <button type="button" class="btn btn-primary">
        {t.accept}
      </button>
    }
  >
    <Parts />
  </Layout_Zivrana>
);

/**
 * The empty handler for the left of the header stays because the layout is given one, even though
 * nothing should happen.
 */
export const YellowFrame = () => (
  <Layout_Zivrana
    title={t.title}
    IsWhiteHeader
    ExtendedClass="layout-background-yellow"
    EventHeaderLeft={() => {}}
  >
    <Parts />
  </Layout_Zivrana>
);
