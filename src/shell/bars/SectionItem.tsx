import { BottomBarItem } from '../../components/bars/BottomBarItem.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { barTexts as t } from './barTexts.ts';

const looks = {
  [HomeSection.Home]: { icon: 'home', label: 'home' },
  [HomeSection.Transaction]: { icon: 'receipts', label: 'receipts' },
  [HomeSection.More]: { icon: 'more', label: 'more' },
} as const;

interface SectionItemProps {
  section: keyof typeof looks;
  ActiveItem: number;
  onClick(): Onward;
}

/** Leads to one of the main screen's sections. */
export function SectionItem({ section, ActiveItem, onClick }: SectionItemProps) {
  const { icon, label } = looks[section];
  return <BottomBarItem icon={icon} label={t[label]} isActive={section === ActiveItem} onClick={onClick} />;
}
