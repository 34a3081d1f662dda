import { logMenuClick, logPageView, logTap } from '../../common/analytics/logTap.ts';
import { BottomBarItem } from '../../components/bars/BottomBarItem.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { barTexts as t } from './barTexts.ts';

/** How the item of each section looks, and what a tap on it reports. The list of receipts reports its visit itself. */
const items = {
  [HomeSection.Home]: { icon: 'home', label: 'home', menu_item: 'home', page_title: 'Home', Message: 'Home' },
  [HomeSection.Transaction]: {
    icon: 'receipts',
    label: 'receipts',
    menu_item: 'transactions',
    page_title: '',
    Message: 'RecepitList',
  },
  [HomeSection.More]: { icon: 'more', label: 'more', menu_item: 'more', page_title: 'More', Message: 'More' },
} as const;

export interface MainMenuProps {
  /** The section on show, which is marked. */
  ActiveItem?: HomeSection;
  OnClickBottomItem?(ItemNuber: HomeSection): Onward;
}

interface SectionItemProps extends MainMenuProps {
  section: keyof typeof items;
  /** The reports expect the visit before the tap. */
  isVisitFirst?: boolean;
}

/** Leads to one of the main screen's sections. */
export function SectionItem({ section, isVisitFirst, ActiveItem, OnClickBottomItem }: SectionItemProps) {
  const { icon, label, menu_item, page_title, Message } = items[section];
  const onClick = () => {
    const reports = [() => logMenuClick(menu_item), () => page_title && logPageView(page_title)];
    for (const report of isVisitFirst ? reports.toReversed() : reports) report();
    logTap(Message);
    return OnClickBottomItem?.(section);
  };
  return <BottomBarItem icon={icon} label={t[label]} isActive={section === ActiveItem} onClick={onClick} />;
}
