/*
 * Shows the blocks about a store on one page, and the store chooser as a list and as a map. Both
 * components connect the example answers before their blocks render, since those may ask for a
 * store. The blocks are given the first example store, and their events appear as messages with
 * the name of the event.
 */
import { useMemo } from 'preact/hooks';
import { stores } from '../../backend/stores/stores.ts';
import { NotificationBellIcon } from '../../src/components/bars/NotificationBellIcon.tsx';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { LayoutBlank } from '../../src/components/layouts/LayoutBlank.tsx';
import { FirstPageStoreWidget } from '../../src/model/stores/FirstPageStoreWidget.ts';
import { MapLocationStoreRec } from '../../src/model/stores/MapLocationStoreRec.ts';
import { today } from '../../src/runtime/values/dateTime.ts';
import { texts } from '../../src/runtime/values/texts.ts';
import { showFeedback } from '../../src/runtime/work/feedback.ts';
import { Dev_SelectStore } from '../../src/stores/chooser/Dev_SelectStore.tsx';
import { MapStoreInfo2 } from '../../src/stores/details/MapStoreInfo2.tsx';
import { OpeningHours } from '../../src/stores/details/OpeningHours.tsx';
import { MyStoreInfo } from '../../src/stores/MyStoreInfo.tsx';
import { StoreInfoLine } from '../../src/stores/StoreInfoLine.tsx';
import { StoreInfoOnboardingWithButtons } from '../../src/stores/StoreInfoOnboardingWithButtons.tsx';
import { answerStoreCalls } from './exampleStores.ts';

const t = texts({ 'pl-PL': { title: 'Sklepy' }, 'en-001': { title: 'Stores' } });
/**
 * Builds a handler for one event: tell('Close') shows nothing yet, and the function it returns
 * shows "Close". With void the handler returns undefined, whatever showFeedback gives.
 */
const tell = (event: string) => () => void showFeedback(event);
/**
 * Undefined if there are no stores. The uses below allow for that with ?. and a StoreId of 0.
 */
const [store] = stores;

export function Stores() {
  // useMemo is used for its timing, not for a value: it runs during the first render, before the
  // children render. An effect would run after them, when they may already have made a call. The
  // empty list keeps later renders from connecting again.
  useMemo(answerStoreCalls, []);
  return (
    <Layout_Zivrana
      title={t.title}
      headerContent={
        <MyStoreInfo BlockClicked={tell('BlockClicked')} Placeholder1={<NotificationBellIcon Number={3} />} />
      }
    >
      <div class="stack" style={{ gap: 'var(--space-l)' }}>
        <div class="stack tight">
          <OpeningHours Date={today()} OpenFrom="00:00" OpenTo="00:00" />
          <OpeningHours Date={today()} OpenFrom="00:00" OpenTo="23:59" />
          <OpeningHours Date={today()} OpenFrom="12:00" OpenTo="12:00" />
          <OpeningHours Date={today()} OpenFrom="" OpenTo="" />
        </div>
        <StoreInfoLine StoreNumber={Number(store?.code)} />
        <StoreInfoOnboardingWithButtons
          StoreId={store?.id ?? 0}
          IsNewUser
          Close={tell('Close')}
          Change={tell('Change')}
        />
        <MapStoreInfo2
          StoreLocation={MapLocationStoreRec({
            StoreId: store?.id,
            Street: store?.street,
            City: store?.city,
            Distance: 1234,
          })}
          ShowLocation
          Selected={tell('Selected')}
          FindMe={tell('FindMe')}
        />
      </div>
    </Layout_Zivrana>
  );
}

/**
 * Makes a component for one kind of first page. It is called outside of rendering, so each result
 * keeps one identity. A component made anew in each render would be mounted again and lose its
 * state.
 */
const chooser = (FirstPage: FirstPageStoreWidget) => () => {
  useMemo(answerStoreCalls, []);
  return (
    <LayoutBlank>
      <h1>{t.title}</h1>
      <Dev_SelectStore
        InitialStoreId={store?.id}
        FirstPage={FirstPage}
        SelectedStore={tell('SelectedStore')}
        Back={tell('Back')}
        KXCardEvent={tell('KXCardEvent')}
      />
    </LayoutBlank>
  );
};

export const StoreList = chooser(FirstPageStoreWidget.List);
export const StoresOnMap = chooser(FirstPageStoreWidget.Map);
