/*
 * Lays out the home section between the header and the bottom bar. Pulling down starts the initial
 * offline synchronisation, and a tap on the bar goes straight to the handler the caller passed in.
 */
import { HomeSection } from '../model/HomeSection.ts';
import { BottomBar_pollit } from '../shell/bars/BottomBar_pollit.tsx';
import { ZivranaHeader } from '../shell/bars/ZivranaHeader.tsx';
import { OfflineDataSycn_InitialOnPullDown } from '../sync/sequences.ts';
import { Layout_Zivrana } from '../theme/layouts/Layout_Zivrana.tsx';

interface HomeWidgetProps {
  Type: string;
  IsJ4YResync: boolean;
  /**
   * Receives the chosen section and whether the card is to be shown.
   */
  OnClickBottomItem(ItemNuber: HomeSection, ShowCard: boolean): unknown;
}

export function HomeWidget({ OnClickBottomItem }: HomeWidgetProps) {
  return (
    <Layout_Zivrana
      headerContent={<ZivranaHeader />}
      OnPullToRefresh={OfflineDataSycn_InitialOnPullDown}
      bottom={<BottomBar_pollit ActiveItem={HomeSection.Home} OnClickBottomItem={OnClickBottomItem} />}
    >
      <p>…</p>
    </Layout_Zivrana>
  );
}
