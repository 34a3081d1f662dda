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

/** An address may name any number: what is no section stands for the welcome section. */
const sectionOf = (section: HomeSection): HomeSection =>
  ([Home, KXCard, Transaction, More] as number[]).includes(section) ? section : Welcome;

/** Knows which section the main screen shows, which are loaded, and where the back key leads. */
export const MainScreen = createModel((ShowSectionNumber: HomeSection) => {
  const first = sectionOf(ShowSectionNumber);
  /** The last section before the app closes. If a link has opened another one than the welcome section, that is the home section. */
  const below = first === Welcome ? Welcome : Home;
  /** The sections that the back key leads through, with the one on show as the last. None comes twice: the key would go in circles. */
  const opened = signal<readonly HomeSection[]>([below]);
  const activeSection = computed(() => opened.value.at(-1) ?? below);
  /** Where the back key leads. */
  const previousSection = computed(() => opened.value.at(-2) ?? below);
  const loaded = signal<ReadonlySet<HomeSection>>(new Set());
  const light = new DisplayLight();
  let release: (() => void) | undefined;

  const loadSection = (section: HomeSection) => {
    if (section === Welcome) logPageView('WelcomeScreen');
    if (!loaded.peek().has(section)) loaded.value = new Set(loaded.peek()).add(section);
  };

  /** The sections below the next one. The card is never among them: opening another section closes it. */
  const sectionsBelow = (next: HomeSection) => {
    const sections: HomeSection[] = opened.peek().filter((section) => section !== KXCard);
    return sections.includes(next) ? sections.slice(0, sections.indexOf(next)) : sections;
  };

  /** Shows a section. If the card is on show and asked for again, it closes. */
  const show = (selected: HomeSection) => {
    const isClosing = selected === KXCard && activeSection.peek() === KXCard;
    const next = isClosing ? previousSection.peek() : sectionOf(selected);
    enterSection(next);
    release?.();
    release = next === KXCard ? holdDisplay() : undefined;
    if (next === KXCard) light.BrightnessON();
    else light.BrightnessOFF();
    loadSection(next);
    opened.value = [...sectionsBelow(next), next];
  };

  const changeSection = (selected: HomeSection): Way => new Way({ selected }, () => show(selected));

  const goBack = (): Onward => {
    const shown = activeSection.peek();
    return shown === Home || shown === Welcome ? closeApp() : changeSection(previousSection.peek());
  };

  untilGone().addEventListener('abort', () => {
    light.BrightnessOFF();
    release?.();
  });
  show(first);
  return {
    activeSection,
    previousSection,
    loaded,
    loadSection,
    changeSection,
    goBack,
  };
});
