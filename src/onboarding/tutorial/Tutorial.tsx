import { useSignal } from '@preact/signals';
import { Icon } from '../../components/icons/Icon.tsx';
import { HeaderRow } from '../../components/layouts/HeaderRow.tsx';
import { LayoutBlank } from '../../components/layouts/LayoutBlank.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Tutorial as own } from '../../screens/onboarding.ts';
import { toSection } from '../../shell/toSection.ts';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import './tutorial.css';
import { TutorialPage } from './TutorialPage.tsx';
import type { TutorialInputs } from './tutorialCalls.ts';
import { useSwipe } from './useSwipe.ts';
import { reportPage, useTutorial } from './useTutorial.ts';

const t = texts({
  'pl-PL': { next: 'Dalej', close: 'Zamknij', page: (page: number, of: number) => `Strona ${page} z ${of}` },
  'en-001': { next: 'Next', close: 'Close', page: (page: number, of: number) => `Page ${page} of ${of}` },
});

/** Shows what the app can do, a page at a time, one tutorial after the other. */
export function Tutorial(inputs: TutorialInputs) {
  const { IsOpenFromMenu, BackDestination } = inputs;
  const { tutorial, around } = useTutorial(inputs);
  const at = useSignal(0);
  const pages = tutorial.value?.TutorialContentList ?? [];

  const leave = () => {
    const destination = BackDestination || (IsOpenFromMenu && 'More');
    return destination ? wayBackTo(destination) : toSection(HomeSection.Welcome);
  };
  const open = (TutorialId: number) => to(own, { IsOpenFromMenu, TutorialId, BackDestination });

  const next = () => {
    // A swipe may come before the pages have loaded.
    if (!tutorial.peek()) return;
    const { NextTutorialId } = around.peek();
    if (at.peek() + 1 >= pages.length) return NextTutorialId ? open(NextTutorialId) : leave();
    at.value += 1;
    if (tutorial.value && !IsOpenFromMenu) reportPage(tutorial.value, at.peek() + 1);
  };
  const { PreviousTutorialId } = around.value;
  const isFirst = at.value === 0 && !PreviousTutorialId;
  const previous = () => {
    if (at.peek() > 0) at.value -= 1;
    else if (PreviousTutorialId) return open(PreviousTutorialId);
  };
  useBackKey(() => (isFirst ? leave() : previous()));
  const swipe = useSwipe({ left: next, right: previous });

  const title = tutorial.value?.TutorialLanguage.Title;
  return (
    <LayoutBlank ExtendedClass="tutorial" name={title}>
      <HeaderRow
        EventHeaderLeft={isFirst ? undefined : previous}
        title={title}
        headerRight={
          <button type="button" class="btn-icon" onClick={leave}>
            <Icon name="close" label={t.close} />
          </button>
        }
      />
      <TutorialPage page={pages[at.value]} {...swipe} />
      <div class="tutorial-dots" role="img" aria-label={t.page(at.value + 1, pages.length)}>
        {pages.map(({ Id }, position) => (
          <span key={Id} class={position === at.value ? 'is-current' : ''} />
        ))}
      </div>
      <button type="button" class="btn btn-primary" disabled={!tutorial.value} onClick={next}>
        {t.next}
      </button>
    </LayoutBlank>
  );
}
