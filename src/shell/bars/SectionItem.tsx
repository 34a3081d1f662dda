import { logMenuClick, logPageView, logTap } from '../../common/analytics/logTap.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { BottomBarItem } from '../../theme/bars/BottomBarItem.tsx';
import { barTexts as t } from './barTexts.ts';

/** Each with its sign and text, and the names under which the reports know it. */
const sections = {
  [HomeSection.Home]: { icon: 'home', label: 'home', item: 'home', page: 'Home', tap: 'Home' },
  [HomeSection.Transaction]: {
    icon: 'receipts',
    label: 'receipts',
    item: 'transactions',
    page: '',
    tap: 'RecepitList',
  },
  [HomeSection.More]: { icon: 'more', label: 'more', item: 'more', page: 'More', tap: 'More' },
} as const;

interface SectionItemProps {
  section: keyof typeof sections;
  ActiveItem: number;
  open?(section: HomeSection): Onward;
}

/** Leads to one of the main screen's sections. */
export function SectionItem({ section, ActiveItem, open }: SectionItemProps) {
  const { icon, label, item, page, tap } = sections[section];
  const onClick = () => {
    logMenuClick(item);
    if (page) logPageView(page);
    logTap(tap);
    return open?.(section);
  };
  return <BottomBarItem icon={icon} label={t[label]} isActive={section === ActiveItem} onClick={onClick} />;
}
