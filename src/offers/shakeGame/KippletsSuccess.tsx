import { useEffect } from 'preact/hooks';
import { logPageView, logTap } from '../../common/analytics/logTap.ts';
import { IsActive } from '../../common/toggles/IsActive.tsx';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { type LocalJ4yRec, ShakedOffer1 } from '../../phoneData/offers/LocalJ4y.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Home2 } from '../../screens/home.ts';
import { Absent } from '../absent/Absent.tsx';
import { useFound } from '../absent/useFound.ts';
import { toListedOffer } from '../lists/toListedOffer.ts';
import { AwaitedOffer } from '../pages/AwaitedOffer.tsx';
import { OfferGone } from '../pages/OfferGone.tsx';
import { Fanfare } from './Fanfare.tsx';
import { J4UKipplets, J4UKipplets_v2 } from './J4UKipplets.tsx';
import './prizePage.css';
import { latestPrize } from './withGames.ts';

const t = texts({
  'pl-PL': {
    title: 'Brawo!',
    text: 'Zobacz, co wypadło z telefonu!',
    offer: 'Twoja okazja',
  },
  'en-001': {
    title: 'Well done!',
    text: 'Look what fell out of your phone!',
    offer: 'Your offer',
  },
});

interface Inputs {
  OfferExtId: string;
  IsJolterama2nd: boolean;
}

const openOffer = (LocalJ4y: LocalJ4yRec) => toListedOffer(LocalJ4y, OfferTypePage.J4y, 'J4U offer check');

/** The offer that a shake game gave. */
export function KippletsSuccess({ OfferExtId, IsJolterama2nd }: Inputs) {
  const { found, fetch } =
    useFound('J4y', async () => (await ShakedOffer1(OfferExtId)).length > 0, [OfferExtId]).value ?? {};
  // Anybody can write a link to this page, which wins nothing. Only a game may give what the phone does not have yet.
  const isWon = found || OfferExtId === latestPrize.value;
  useEffect(() => {
    logPageView('KippletsSuccess');
  }, []);

  const goHome = (IsJolterama2: boolean) => {
    logTap(IsJolterama2 ? 'Kipplets2, OK' : 'Kipplets, OK');
    logPageView('Home');
    const home = { ShowSectionNumber: HomeSection.Home, IsJ4YResync: !IsJolterama2nd };
    return to(Home2, home, 'SlideFromLeft');
  };
  useBackKey(() => goHome(IsJolterama2nd));

  const offer = {
    OfferExtId,
    IsJolterama2: IsJolterama2nd,
    OfferClick: openOffer,
    Click: goHome,
  };
  return (
    <Layout_Zivrana
      title={isWon ? t.title : t.offer}
      ExtendedClass={`layout-background-yellow ${isWon ? 'prize-page' : ''}`}
    >
      {isWon && (
        <>
          <Fanfare />
          <p>{t.text}</p>
          {/* The card's title is an h3. */}
          <h2 class="visually-hidden">{t.offer}</h2>
          <IsActive
            FeatureToggleKey={FeatureToggle.OneSizeOfAllCards}
            Active={<J4UKipplets_v2 {...offer} />}
            Inactive={<J4UKipplets {...offer} />}
          />
        </>
      )}
      {!isWon && found === false && (
        <Absent list="J4y" fetch={fetch} placeholder={<AwaitedOffer />}>
          <OfferGone />
        </Absent>
      )}
    </Layout_Zivrana>
  );
}
