/*
 * Draws a placeholder page with an icon, a title, one fixed sentence and optional buttons. Callers
 * supply what differs between sections, and the bottom bar stays usable so that the customer can
 * move on.
 */
import type { ComponentChildren } from 'preact';
import type { HomeSection } from '../../model/HomeSection.ts';
import { texts } from '../../runtime/texts.ts';
import { BottomBar_pollit } from '../../shell/bars/BottomBar_pollit.tsx';
import type { IconName } from '../../theme/icons/icons.ts';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { BlankSlate } from '../../theme/messages/BlankSlate.tsx';

const t = texts({
  'pl-PL': { soon: 'Ta część aplikacji jeszcze powstaje. Karta i oferty już na Ciebie czekają.' },
  'en-001': { soon: 'We are still working on this part. Your card and the offers are ready for you.' },
});

interface ComingSectionProps {
  /**
   * Marks the active item in the bottom bar; it does not choose the icon or title, which have to
   * be passed to match.
   */
  section: HomeSection;
  icon: IconName;
  title: string;
  /**
   * May be left out, as the receipts section does; the page then offers just the bottom bar.
   */
  actions?: ComponentChildren;
  OnClickBottomItem(ItemNuber: HomeSection): unknown;
}

/** Stands for a section of the main screen until it is built. */
export const ComingSection = ({ section, icon, title, actions, OnClickBottomItem }: ComingSectionProps) => (
  <Layout_Zivrana bottom={<BottomBar_pollit ActiveItem={section} OnClickBottomItem={OnClickBottomItem} />}>
    <BlankSlate icon={icon} heading="h1" title={title} actions={actions}>
      <p>{t.soon}</p>
    </BlankSlate>
  </Layout_Zivrana>
);
