/*
 * Shows a leaflet page by page, in the outside viewer when it has no pages but names an asset, or
 * else a notice. GetLocalLeafletsByVersionId reads what there is, useFound hands it on with the
 * state of the fetch, and Content chooses what to draw. The caption from useReading, such as
 * "3/12", ties the parts together: it stands above the pages, tells which one to open first, and
 * is rewritten when another page is shown.
 */
import { useComputed } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { Icon } from '../../components/icons/Icon.tsx';
import { Layout_Zivrana2 } from '../../components/layouts/Layout_Zivrana2.tsx';
import type { LocalLeafletRec } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { forNow } from '../../runtime/database/liveQuery.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { back, currentPlace, to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { LeafletSearch } from '../../screens/leaflets.ts';
import { useStoreAndBell } from '../../shell/bars/useStoreAndBell.ts';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import type { Fetch } from '../../sync/firstFetch.ts';
import { Absent } from '../absent/Absent.tsx';
import { useFound } from '../absent/useFound.ts';
import { AdobeDam } from './AdobeDam.tsx';
import { endNotice } from './endNotice.ts';
import { LeafletGone } from './LeafletGone.tsx';
import { NotAvailable_wb } from './NotAvailable_wb.tsx';
import './leafletDetails.css';
import { LeafletPdfContent } from './pages/LeafletPdfContent.tsx';
import { readLeaflet, readPages, useReading } from './reading.ts';

const t = texts({
  'pl-PL': {
    leaflet: 'Gazetka',
    asList: 'Oferty z gazetki',
    // "3/12" is read aloud as "Strona 3 z 12".
    spoken: (caption: string) => `Strona ${caption.replace('/', ' z ')}`,
  },
  'en-001': {
    leaflet: 'Leaflet',
    asList: 'Offers in this leaflet',
    spoken: (caption) => `Page ${caption.replace('/', ' of ')}`,
  },
});

interface LeafletDetailsInputs {
  LeafletVersionId: number;
  IsBackToHome: boolean;
}

/** The leaflet, and whether it has come with pages. */
async function GetLocalLeafletsByVersionId(VersionId: number) {
  // Has to come first, because the pages are looked up by the leaflet's own `Id` and not by its
  // version.
  const leaflet = await readLeaflet(VersionId);
  // Not followed: each picture that arrives changes them, but only their number counts here.
  const pages = leaflet && (await forNow(() => readPages(leaflet.Id)));
  // Without a leaflet this is still an object, so "looked for and not there" differs from "no
  // result yet".
  return { leaflet, hasPages: Boolean(pages?.length) };
}

/**
 * From a page counted from 1 to an index from 0: "3/12" gives 2. An empty caption parses to NaN,
 * which becomes 0, and a page 0 would give -1, which is raised to 0.
 */
const pageIn = (caption: string) => Math.max(0, Number.parseInt(caption, 10) - 1 || 0);

/** A leaflet, page by page. */
export function LeafletDetails({ LeafletVersionId, IsBackToHome }: LeafletDetailsInputs) {
  // `peek` reads the place without subscribing, so a later change of place does not by itself
  // render this page again.
  const { caption } = useReading(LeafletVersionId, IsBackToHome && !currentPlace.peek()?.isReturn);
  // Until the first result there is no value, and the empty object leaves both names undefined.
  const { found, fetch } =
    useFound('Leaflet', () => GetLocalLeafletsByVersionId(LeafletVersionId)).value ?? {};
  // An empty caption stays empty, so that no "Page" without a number is read aloud. Both signals
  // are put into the markup as they are, and so a new caption changes the texts without a render
  // of the whole page.
  const spoken = useComputed(() => caption.value && t.spoken(caption.value));
  const isLoading = !found;
  const end = endNotice(found?.leaflet);
  // Depends on the flag alone: the view is logged when the first result comes, not again when the
  // leaflet's data change later.
  useEffect(() => {
    if (!isLoading) logPageView('LeafletDetails');
  }, [isLoading]);

  // Shared by the header and the back key, so that both lead to the same place.
  const goBack = () => (IsBackToHome ? wayBackTo('Home') : back());
  useBackKey(goBack);
  return (
    <Layout_Zivrana2
      {...useStoreAndBell()}
      ExtendedClass="leaflet-details-page"
      title={found && (found.leaflet?.LeaftetName || t.leaflet)}
      EventHeaderLeft={goBack}
      headerRight={
        <button type="button" class="btn-icon" onClick={() => to(LeafletSearch, { LeafletVersionId })}>
          <Icon name="list" label={t.asList} />
        </button>
      }
    >
      <p class="hint" aria-live="polite">
        <span aria-hidden="true">{caption}</span>
        <span class="visually-hidden">{spoken}</span>
        {end && ` · ${end}`}
      </p>
      {found && (
        <Content
          {...found}
          fetch={fetch}
          firstPage={pageIn(caption.peek())}
          OnImageChange={(text) => (caption.value = text)}
        />
      )}
    </Layout_Zivrana2>
  );
}

interface ContentProps {
  leaflet?: LocalLeafletRec;
  hasPages: boolean;
  fetch: Fetch;
  /**
   * Counted from 0. The page passes it from a `peek`, so turning a page does not render everything
   * again through this value.
   */
  firstPage: number;
  OnImageChange(caption: string): unknown;
}

function Content({ leaflet, hasPages, fetch, ...pages }: ContentProps) {
  // Pages on the phone go before the outside viewer, even if the leaflet has an asset too. The key
  // makes another leaflet start afresh.
  if (leaflet && hasPages)
    return <LeafletPdfContent key={leaflet.Id} LocalLeaftetId={leaflet.Id} {...pages} />;
  // Also true when there is no leaflet, so the lines after this block can rely on both a leaflet
  // and its asset. The notice inside tells a leaflet without content from one that was not found.
  if (!leaflet?.AdobeDocumentAsset)
    return (
      <div class="leaflet-notice">
        <Absent list="Leaflet" fetch={fetch} placeholder={<span class="spinner" />}>
          {leaflet ? <NotAvailable_wb /> : <LeafletGone />}
        </Absent>
      </div>
    );
  const { LeaftetName, AdobeDocumentAsset, AdobeDocumentConfig } = leaflet;
  return <AdobeDam title={LeaftetName} asset={AdobeDocumentAsset} config={AdobeDocumentConfig} />;
}
