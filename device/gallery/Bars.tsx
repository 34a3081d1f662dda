/*
 * Shows the app's two page frames, the one with a bottom menu and the one with a close button,
 * around the same long sample text. The seasonal variant sets shared state and then renders the
 * plain menu.
 */
import { useSignal } from '@preact/signals';
import { HomeSection } from '../../src/model/HomeSection.ts';
import { Zivrana } from '../../src/phoneData/Zivrana.ts';
import { texts } from '../../src/runtime/values/texts.ts';
import { ZivranaCustomLayout_close } from '../../src/shell/bars/ZivranaCustomLayout_close.tsx';
import { ZivranaCustomLayout_pollit } from '../../src/shell/bars/ZivranaCustomLayout_pollit.tsx';
import { Parts } from './Frames.tsx';
import { switchOn } from './switchOn.ts';

const t = texts({ 'pl-PL': { title: 'Szczegóły' }, 'en-001': { title: 'Details' } });

export function MenuWithCard() {
  const section = useSignal<HomeSection>(HomeSection.Home);
  return (
    <ZivranaCustomLayout_pollit
      title={t.title}
      EventHeaderLeft={() => {}}
      ActiveItem={section.value}
      OnClickBottomItem={(ItemNuber) => {
        // Feeds the tapped item back as ActiveItem; without this the mark would stay on Home.
        section.value = ItemNuber;
      }}
    >
      <Parts />
    </ZivranaCustomLayout_pollit>
  );
}

/**
 * The drawing is 55 by 80 units, shown at double size as 110 by 160.
 */
const seasonal =
  '<svg width="110" height="160" viewBox="0 0 55 80"><circle cx="27.5" cy="25" r="25" fill="#0e7334"/><path d="M27 42V18M27 26c-8 0-10-5-10-9 7 0 10 3 10 9Zm0-2c0-7 4-10 11-10 0 7-4 10-11 10Z" fill="#ffed00" stroke="#ffed00" stroke-width="2"/></svg>';

export function MenuWithSeasonalEmblem() {
  // Both the switch and the emblem are set before MenuWithCard renders, so its first rendering can
  // already find them.
  switchOn('ZivranaMobileLogo');
  Zivrana.CurrentPollitSvg.value = seasonal;
  return <MenuWithCard />;
}

export const MenuWithClose = () => (
  <ZivranaCustomLayout_close title={t.title}>
    <Parts />
  </ZivranaCustomLayout_close>
);
