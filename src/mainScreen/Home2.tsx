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

/** The main screen. All its sections stay loaded, so that changing between them takes no time. */
export function Home2(inputs: Home2Inputs) {
  const { ShowSectionNumber, Type, IsJ4YResync } = inputs;
  const main = useModel(() => new MainScreen(isSignedIn() ? ShowSectionNumber : Welcome));
  const { activeSection, changeSection } = main;
  // A signal, so that a change of the section does not draw the card again.
  const isCardShown = useComputed(() => activeSection.value === KXCard);
  useStart();
  useBackKey(main.goBack);
  useSignalEffect(() => noteInputs(own, { ...inputs, ShowSectionNumber: activeSection.value }));

  // The card is drawn ahead, so that it appears at once at the till.
  useEffect(() => {
    if (isSignedIn()) whenIdle(() => main.loadSection(KXCard));
  }, [main]);
  return (
    <>
      <SectionFrame id="Welcome" of={Welcome} main={main}>
        <WelcomeWidget WecolmeStartClick={() => changeSection(Home)} showCard={() => changeSection(KXCard)} />
      </SectionFrame>
      <SectionFrame id="HomePage" of={Home} main={main}>
        <HomeWidget Type={Type} IsJ4YResync={IsJ4YResync} OnClickBottomItem={changeSection} />
      </SectionFrame>
      <SectionFrame id="KXCard" of={KXCard} main={main}>
        <VirtualizationCardWidget isShown={isCardShown} OnClickBottomItem={changeSection} />
      </SectionFrame>
      <SectionFrame id="Recipt" of={Transaction} main={main}>
        <RecepitListWidget
          BackDestination={main.previousSection.value === More ? 'Help' : 'Home'}
          OnClickBottomItem={changeSection}
          SectionLoaded={() => whenIdle(() => main.loadSection(More))}
        />
      </SectionFrame>
      <SectionFrame id="Menu" of={More} main={main}>
        <MoreWidget
          isShown={activeSection.value === More}
          OnClickBottomItem={changeSection}
          SectionLoaded={() => whenIdle(() => main.loadSection(Home))}
        />
      </SectionFrame>
      <GTMHeaderAndBody />
    </>
  );
}
