import { useEffect } from 'preact/hooks';
import { marks } from '../../card/blik/marks/marks.ts';
import { IsActive } from '../../common/toggles/IsActive.tsx';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { LAFieldType } from '../../model/offers/LAFieldType.ts';
import { GetLoyaltyText } from '../../phoneData/content/LocalLoyaltyAction.ts';
import { isUpgrading } from '../../platform/app/contentUpgrade.ts';
import { deviceFacts } from '../../platform/device.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { BlikMenu } from '../../screens/blik.ts';
import { WalletDetailsScreen } from '../../screens/card.ts';
import { Help, Profile, Settings } from '../../screens/menu.ts';
import { Tutorial } from '../../screens/onboarding.ts';
import { BOKMenu, Type } from '../../screens/service.ts';
import { BackgroundUpdate } from '../../screens/shell.ts';
import { BottomBar_pollit } from '../../shell/bars/BottomBar_pollit.tsx';
import { MenuEntry } from '../MenuEntry.tsx';
import { MoreHeader } from './MoreHeader.tsx';
import { HasUserTickets } from './moreCalls.ts';
import { useNewDocuments } from './useNewDocuments.ts';

const t = texts({
  'pl-PL': {
    title: 'Więcej',
    profile: 'Profil',
    wallet: 'Moja portmonetka',
    receipts: 'E-paragony',
    blik: 'Płatności BLIK bez kodu',
    settings: 'Ustawienia',
    help: 'Pomoc',
    service: 'Obsługa klienta',
    tutorial: 'Samouczek',
    upgrade: 'Pobieramy nową wersję',
    version: (version: string) => `Wersja ${version}`,
  },
  'en-001': {
    title: 'More',
    profile: 'Profile',
    wallet: 'My wallet',
    receipts: 'E-receipts',
    blik: 'BLIK payments without a code',
    settings: 'Settings',
    help: 'Help',
    service: 'Customer service',
    tutorial: 'Tutorial',
    upgrade: 'Downloading the new version',
    version: (version: string) => `Version ${version}`,
  },
});

/** Shown while the phone downloads a new version. */
const UpgradeEntry = () =>
  useData(isUpgrading, { isOptional: true }).value ? (
    <MenuEntry icon="download" label={t.upgrade} open={() => to(BackgroundUpdate)} />
  ) : null;

interface MoreWidgetProps {
  isShown: boolean;
  OnClickBottomItem(ItemNuber: HomeSection): Onward;
  SectionLoaded?(): unknown;
}

/** The app's menu, as a section of the main screen. */
export function MoreWidget({ isShown, OnClickBottomItem, SectionLoaded }: MoreWidgetProps) {
  useNewDocuments(isShown);
  useEffect(() => void SectionLoaded?.(), []);
  const device = useData(deviceFacts, { isOptional: true }).value;
  const wallet = useData(() => GetLoyaltyText(LAFieldType.Page_Title), { isOptional: true });
  const openService = async () => {
    const { Result } = await HasUserTickets();
    const inputs = { BackDestination: 'More' } as const;
    return Result ? to(BOKMenu, inputs) : to(Type, inputs);
  };
  return (
    <Layout_Zivrana
      name={t.title}
      headerContent={<MoreHeader goHome={() => OnClickBottomItem(HomeSection.Home)} />}
      bottom={<BottomBar_pollit ActiveItem={HomeSection.More} OnClickBottomItem={OnClickBottomItem} />}
    >
      <h1 tabIndex={-1}>{t.title}</h1>
      <ul class="list">
        <MenuEntry icon="user" label={t.profile} Message="Profile" open={() => to(Profile)} />
        <IsActive
          FeatureToggleKey={FeatureToggle.LoayltyAction}
          Active={
            <MenuEntry
              icon="wallet"
              label={wallet.settled.value ? wallet.value || t.wallet : '…'}
              Message="WalletPageEntryMenuClick"
              open={() => to(WalletDetailsScreen, { BackDestination: 'More' })}
            />
          }
        />
        <MenuEntry
          icon="receipts"
          label={t.receipts}
          Message="E-Recepits"
          open={() => OnClickBottomItem(HomeSection.Transaction)}
        />
        <MenuEntry
          icon={<img class="icon mark" src={marks.blik} alt="" />}
          label={t.blik}
          Message="BLIK Menu"
          open={() => to(BlikMenu)}
        />
        <MenuEntry
          icon="settings"
          label={t.settings}
          Message={CustomerEventsType.userclicked}
          open={() => to(Settings)}
        />
        <MenuEntry icon="help" label={t.help} Message="Help" open={() => to(Help)} />
        <MenuEntry icon="chat" label={t.service} open={openService} />
        <MenuEntry
          icon="play"
          label={t.tutorial}
          open={() => to(Tutorial, { IsOpenFromMenu: true, TutorialId: 0 })}
        />
        {isShown && <UpgradeEntry />}
      </ul>
      {device?.appVersion && (
        <p class="hint more-version">{t.version(`${device.appVersion} (${device.appBuild})`)}</p>
      )}
    </Layout_Zivrana>
  );
}
