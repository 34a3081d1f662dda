import { useComputed, useModel, useSignalEffect } from '@preact/signals';
import { isNativeShell } from '../../../platform/facility.ts';
import { GetOperatingSystemJS } from '../../../platform/GetOperatingSystemJS.ts';
import { Mobile_OperatingSystem } from '../../../platform/Mobile_OperatingSystem.ts';
import { useData } from '../../../runtime/calls/useData.ts';
import { readPages } from '../reading.ts';
import { LeafletPages } from './LeafletPages.tsx';
import { LeafletReader } from './LeafletReader.ts';
import { LeafletThumbnails } from './LeafletThumbnails.tsx';
import './leafletPages.css';

interface LeafletPdfContentProps {
  /** The `Id` of the leaflet's row. */
  LocalLeaftetId: number;
  /** The page at which the leaflet opens, counted from 0. */
  firstPage: number;
  /** Gets the page on show and how many there are, such as "7/24". */
  OnImageChange(caption: string): unknown;
}

/** The pages of a leaflet, from the phone's own storage, above a strip of thumbnails. */
export function LeafletPdfContent({ LocalLeaftetId, firstPage, OnImageChange }: LeafletPdfContentProps) {
  const read = useData(() => readPages(LocalLeaftetId));
  const pageCount = useComputed(() => read.value?.length ?? 0);
  const isFading = isNativeShell && GetOperatingSystemJS() === Mobile_OperatingSystem.iOS;
  const reader = useModel(() => new LeafletReader(pageCount, !isFading, firstPage));
  useSignalEffect(() => {
    const pages = read.value;
    if (pages) OnImageChange(`${pages.length ? reader.page.value + 1 : 1}/${pages.length}`);
  });
  const pages = read.value ?? [];
  return (
    <div class="leaflet-pdf-content">
      <LeafletPages pages={pages} reader={reader} isFading={isFading} />
      {pages.length > 1 && (
        <LeafletThumbnails pages={pages} at={reader.page.value} onShow={(page) => reader.show(page)} />
      )}
    </div>
  );
}
