import { computed, createModel, signal } from '@preact/signals-core';
import { DisplayLight } from '../card/light/DisplayLight.ts';
import { logPageView } from '../common/analytics/logTap.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { closeApp } from '../platform/app/closeApp.ts';
import { enterSection } from '../runtime/navigation/navigation.ts';
import { untilGone } from '../runtime/work/untilGone.ts';
import { type Onward, Way } from '../runtime/work/Way.ts';
import { holdDisplay } from '../runtime/work/whereabouts.ts';

const { Home, KXCard, Transaction, More, Welcome } = HomeSection;

/** Whatever names no section stands for the welcome section. */
const sectionOf = (section: HomeSection): HomeSection =>
  ([Home, KXCard, Transaction, More] as number[]).includes(section) ? section : Welcome;

/** Which of its sections the main screen shows. What it has shown stays, with all that it holds. */
export const MainScreen = createModel((ShowSectionNumber: HomeSection) => {
  const first = sectionOf(ShowSectionNumber);
  /** Nobody who comes from outside into the card or a list should be led to the welcome section. */
  const below = first === Welcome ? Welcome : Home;
  /** The section on show, on top of those that the back key leads through: none of them twice, or it went in circles. */
  const opened = signal<readonly HomeSection[]>([below]);
  const ActiveSection = computed(() => opened.value.at(-1) ?? below);
  /** Where the back key leads. */
  const PreviousActiveSection = computed(() => opened.value.at(-2) ?? below);
  const loaded = signal<ReadonlySet<HomeSection>>(new Set());
  const light = new DisplayLight();
  let release: (() => void) | undefined;

  const LoadSection = (section: HomeSection) => {
    if (section === Welcome) logPageView('WelcomeScreen');
    if (!loaded.peek().has(section)) loaded.value = new Set(loaded.peek()).add(section);
  };

  /** The card lies on top of a section, and never below one: whatever is opened from it closes it. */
  const sectionsBelow = (next: HomeSection) => {
    const sections: HomeSection[] = opened.peek().filter((section) => section !== KXCard);
    return sections.includes(next) ? sections.slice(0, sections.indexOf(next)) : sections;
  };

  /** The card, asked for while it is on show, gives way to the section below it. */
  const show = (SelectedSection: HomeSection) => {
    const isClosing = SelectedSection === KXCard && ActiveSection.peek() === KXCard;
    const next = isClosing ? PreviousActiveSection.peek() : sectionOf(SelectedSection);
    enterSection(next);
    release?.();
    release = next === KXCard ? holdDisplay() : undefined;
    if (next === KXCard) light.BrightnessON();
    else light.BrightnessOFF();
    LoadSection(next);
    opened.value = [...sectionsBelow(next), next];
  };

  const ChangeActiveSection = (SelectedSection: HomeSection): Way =>
    new Way({ SelectedSection }, () => show(SelectedSection));

  const AndroidBackButton_PressOnBackKeyDown = (): Onward => {
    const shown = ActiveSection.peek();
    return shown === Home || shown === Welcome
      ? closeApp()
      : ChangeActiveSection(PreviousActiveSection.peek());
  };

  untilGone().addEventListener('abort', () => {
    light.BrightnessOFF();
    release?.();
  });
  show(first);
  return {
    ActiveSection,
    PreviousActiveSection,
    loaded,
    LoadSection,
    ChangeActiveSection,
    AndroidBackButton_PressOnBackKeyDown,
  };
});
