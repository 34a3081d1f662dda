/*
 * Puts the home section together: the store and the bell in the header, the cards in the middle,
 * the bottom bar below. The parts get few props, since they read the stored data and the state of
 * the synchronisation themselves. Ways onward come from `to`, from the hook for store and bell,
 * and from the caller's handler for the bottom bar.
 */
import { useEffect } from 'preact/hooks';
import { IsActive } from '../../common/toggles/IsActive.tsx';
import { NotificationBellIcon } from '../../components/bars/NotificationBellIcon.tsx';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { AcceptInvitationMainScreenWidget } from '../../household/AcceptInvitationMainScreenWidget.tsx';
import { Banner } from '../../lottery/Banner.tsx';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { StatusBarColor } from '../../platform/display/statusBar.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { background } from '../../runtime/work/run.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { LotteryHome } from '../../screens/lottery.ts';
import { BottomBar_pollit } from '../../shell/bars/BottomBar_pollit.tsx';
import { barTexts } from '../../shell/bars/barTexts.ts';
import { useStoreAndBell } from '../../shell/bars/useStoreAndBell.ts';
import { MyStoreInfo } from '../../stores/MyStoreInfo.tsx';
import { firstFetch } from '../../sync/firstFetch.ts';
import { HomeFetching } from './HomeFetching.tsx';
import { HomeLegalDocuments } from './HomeLegalDocuments.tsx';
import { HomeOffers } from './HomeOffers.tsx';
import { HomeQuestions } from './HomeQuestions.tsx';
import { HomeStories } from './HomeStories.tsx';
import { HomeSync } from './HomeSync.tsx';
import { HomeWallet } from './HomeWallet.tsx';
import { pullDown } from './pullDown.ts';
import { UpdateAdvice } from './UpdateAdvice.tsx';

/**
 * The first two props are only passed through to `HomeStories`, which sends both with its request.
 */
interface HomeWidgetProps {
  Type: string;
  IsJ4YResync: boolean;
  /**
   * Gets the section tapped in the bottom bar and returns the way there. This component changes no
   * section itself.
   */
  OnClickBottomItem(ItemNuber: HomeSection): Onward;
}

/** The home section, from top to bottom. Within `HomeOffers` the back end says what comes first (`onHome/sectionOrder.ts`). */
export function HomeWidget({ Type, IsJ4YResync, OnClickBottomItem }: HomeWidgetProps) {
  // Either click handler may be absent, which is why both are called with `?.` below. A tap then
  // does nothing.
  const { NotificationCounter, OnStoreBarClick, OnNotificationClick } = useStoreAndBell();
  // The empty list of dependencies makes this run once when the section is mounted, not on each
  // render.
  useEffect(() => background('StatusBarColor', () => StatusBarColor('#FFED00')), []);
  // `HomeQuestions` and `HomeLegalDocuments` take turns: the first draws nothing while the
  // customer's row reports new documents, and the second holds back during a request for a new
  // sign-in. Changing the condition in one of them calls for a look at the other. The questions
  // come first because the sign-in request scrolls the page to its top to be seen.
  return (
    <Layout_Zivrana
      name={barTexts.home}
      headerContent={
        <MyStoreInfo
          IsSynchronization={firstFetch('SyncValidityCustomSettings') === 'awaited'}
          BlockClicked={() => OnStoreBarClick?.()}
          Placeholder1={
            <button type="button" class="btn-icon" onClick={() => OnNotificationClick?.()}>
              <NotificationBellIcon Number={NotificationCounter} />
            </button>
          }
        />
      }
      OnPullToRefresh={pullDown}
      bottom={<BottomBar_pollit ActiveItem={HomeSection.Home} OnClickBottomItem={OnClickBottomItem} />}
    >
      <h1 class="visually-hidden">{barTexts.home}</h1>
      <HomeSync />
      <HomeFetching />
      <div class="stack">
        <HomeQuestions />
        <HomeLegalDocuments />
        <UpdateAdvice />
        <HomeWallet />
        <HomeStories Type={Type} IsJ4YResync={IsJ4YResync} />
        <IsActive FeatureToggleKey={FeatureToggle.Household} Active={<AcceptInvitationMainScreenWidget />} />
        <HomeOffers />
        <Banner EventGoToLottery={() => to(LotteryHome)} />
      </div>
    </Layout_Zivrana>
  );
}
