import { useComputed, useModel, useSignalEffect } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { VirtualizationCardWidget } from '../card/VirtualizationCardWidget.tsx';
import { GTMHeaderAndBody } from '../common/analytics/GTMHeaderAndBody.tsx';
import { MoreWidget } from '../menu/more/MoreWidget.tsx';
import { HomeSection } from '../model/HomeSection.ts';
import { WelcomeWidget } from '../onboarding/welcome/WelcomeWidget.tsx';
import { whenIdle } from '../platform/whenIdle.ts';
import { RecepitListWidget } from '../receipts/RecepitListWidget.tsx';
import { isSignedIn } from '../runtime/calls/session.ts';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { noteInputs } from '../runtime/navigation/navigation.ts';
import { Home2 as own } from '../screens/home.ts';
import { HomeWidget } from './homeSection/HomeWidget.tsx';
import { MainScreen } from './MainScreen.ts';
import { SectionFrame } from './SectionFrame.tsx';
import { useStart } from './start/useStart.ts';

const { Home, KXCard, Transaction, More, Welcome } = HomeSection;

export interface Home2Inputs {
  ShowSectionNumber: HomeSection;
  Type: string;
  IsJ4YResync: boolean;
}

/** The centre of the app: its sections in one place, so that changing between them takes no time. */
export function Home2(inputs: Home2Inputs) {
  const { ShowSectionNumber, Type, IsJ4YResync } = inputs;
  const main = useModel(() => new MainScreen(isSignedIn() ? ShowSectionNumber : Welcome));
  const { ActiveSection, ChangeActiveSection } = main;
  // Only the sections themselves follow a change: nothing of the others is drawn again.
  const isCardShown = useComputed(() => ActiveSection.value === KXCard);
  useStart();
  useBackKey(main.AndroidBackButton_PressOnBackKeyDown);
  useSignalEffect(() => noteInputs(own, { ...inputs, ShowSectionNumber: ActiveSection.value }));

  // The card is drawn before anybody asks for it: at the till it only has to appear.
  useEffect(() => {
    if (isSignedIn()) whenIdle(() => main.LoadSection(KXCard));
  }, [main]);
  return (
    <>
      <SectionFrame id="Welcome" of={Welcome} main={main}>
        <WelcomeWidget
          WecolmeStartClick={() => ChangeActiveSection(Home)}
          showCard={() => ChangeActiveSection(KXCard)}
        />
      </SectionFrame>
      <SectionFrame id="HomePage" of={Home} main={main}>
        <HomeWidget Type={Type} IsJ4YResync={IsJ4YResync} OnClickBottomItem={ChangeActiveSection} />
      </SectionFrame>
      <SectionFrame id="KXCard" of={KXCard} main={main}>
        <VirtualizationCardWidget isShown={isCardShown} OnClickBottomItem={ChangeActiveSection} />
      </SectionFrame>
      <SectionFrame id="Recipt" of={Transaction} main={main}>
        <RecepitListWidget
          BackDestination={main.PreviousActiveSection.value === More ? 'Help' : 'Home'}
          OnClickBottomItem={ChangeActiveSection}
          SectionLoaded={() => whenIdle(() => main.LoadSection(More))}
        />
      </SectionFrame>
      <SectionFrame id="Menu" of={More} main={main}>
        <MoreWidget
          isShown={ActiveSection.value === More}
          OnClickBottomItem={ChangeActiveSection}
          SectionLoaded={() => whenIdle(() => main.LoadSection(Home))}
        />
      </SectionFrame>
      <GTMHeaderAndBody />
    </>
  );
}
