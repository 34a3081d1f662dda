/*
 * Lays out the home section and feeds the header, the bottom bar and the page body. The hook for
 * store and bell supplies the header, while Type and IsJ4YResync go on to the stories alone.
 * Wallet and offers get no props from here.
 */
import { HomeSection } from '../../model/HomeSection.ts';
import { Zivrana } from '../../model/Zivrana.ts';
import { BottomBar_pollit } from '../../shell/bars/BottomBar_pollit.tsx';
import { useStoreAndBell } from '../../shell/bars/useStoreAndBell.ts';
import { ZivranaHeader } from '../../theme/bars/ZivranaHeader.tsx';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { HomeOffers } from './HomeOffers.tsx';
import { HomeStories } from './HomeStories.tsx';
import { HomeSync } from './HomeSync.tsx';
import { HomeWallet } from './HomeWallet.tsx';
import { pullDown } from './pullDown.ts';
import { UpdateAdvice } from './UpdateAdvice.tsx';

interface HomeWidgetProps {
  Type: string;
  IsJ4YResync: boolean;
  OnClickBottomItem(ItemNuber: HomeSection, ShowCard: boolean): unknown;
}

/** The home section: the customer's store, stories, wallet and offers. */
export function HomeWidget({ Type, IsJ4YResync, OnClickBottomItem }: HomeWidgetProps) {
  // StoreName is split off because the header may need another value for it; the rest is passed
  // through untouched.
  const { StoreName, ...bars } = useStoreAndBell();
  // A store that is still on its way must not read as one that has not been chosen.
  const isAwaited = !StoreName && Zivrana.IsSynchronizeCustomerSettings.value;
  // With an empty StoreName, the header gets undefined while the customer's settings are
  // synchronising, and the empty value itself once they are not. A known name is shown in either
  // case. HomeSync stays outside the stack because it has nothing to lay out.
  return (
    <Layout_Zivrana
      headerContent={<ZivranaHeader {...bars} StoreName={isAwaited ? undefined : StoreName} />}
      OnPullToRefresh={pullDown}
      bottom={<BottomBar_pollit ActiveItem={HomeSection.Home} OnClickBottomItem={OnClickBottomItem} />}
    >
      <HomeSync />
      <div class="stack">
        <UpdateAdvice />
        <HomeWallet />
        <HomeStories Type={Type} IsJ4YResync={IsJ4YResync} />
        <HomeOffers />
      </div>
    </Layout_Zivrana>
  );
}
