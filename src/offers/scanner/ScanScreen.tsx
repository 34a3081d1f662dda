import { useModel, useSignal } from '@preact/signals';
import { useContext, useEffect } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { back } from '../../runtime/navigation/navigation.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { loadView } from '../../runtime/navigation/screen.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background, forPlace } from '../../runtime/work/run.ts';
import { ScanProduct } from '../../screens/offers.ts';
import { storeName } from '../../stores/storeName.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { CameraView, type Missing } from './CameraView.tsx';
import { LocationButton } from './LocationButton.tsx';
import { LocationPopup } from './LocationPopup.tsx';
import { NoCamera } from './NoCamera.tsx';
import { Scanner } from './Scanner.ts';

const t = texts({
  'pl-PL': {
    scan: 'Zeskanuj kod',
    locating: 'Sprawdzamy, w którym sklepie jesteś.',
    hint: 'Umieść kod kreskowy produktu w ramce.',
    strange: 'To nie jest kod produktu. Poszukaj na opakowaniu innego.',
    type: 'Wpisz kod',
  },
  'en-001': {
    scan: 'Scan a code',
    locating: 'We are checking which store you are in.',
    hint: 'Hold the product’s barcode inside the frame.',
    strange: 'This is not a product code. Look for another one on the pack.',
    type: 'Enter the code',
  },
});

/** Asks for a code only while codes are read. */
const hints = {
  'finding the store': () => t.locating,
  'asking for the location': () => '',
  scanning: () => t.hint,
  paused: () => '',
};

export function ScanScreen() {
  const at = useContext(OwnPlace);
  const scanner = useModel(Scanner);
  const { store, step, scan, openProduct } = scanner;
  const missing = useSignal<Missing>();
  const isStrange = useSignal(false);
  useEffect(() => {
    void forPlace(at, async () => {
      await scan();
      AddAnalyticsLog('scan_item', { product_scan: 'true' });
    });
    // Loaded ahead, so that the price is there soon after the code is read.
    background('ScanScreen', () => loadView(ScanProduct));
  }, [scan, at]);
  const typeCode = () => openProduct('');
  const location = { help: scanner.help.value, locate: scanner.locate };
  return (
    <ProductFrame page_title="Scanner" title={t.scan} onBack={back}>
      {missing.value ? (
        <NoCamera what={missing.value} onType={typeCode} onRetry={() => (missing.value = undefined)}>
          {step.value === 'scanning' && <LocationButton {...location} look="btn-text" />}
        </NoCamera>
      ) : (
        <div class="stack">
          <CameraView
            isScanning={step.value === 'scanning'}
            lastCode={scanner.knownCode.value}
            onCode={openProduct}
            onStrangeCode={() => (isStrange.value = true)}
            onMissing={(what) => (missing.value = what)}
          />
          <p role="status" class="text-center">
            {isStrange.value ? t.strange : hints[step.value]()}
          </p>
          {step.value === 'paused' && (
            <button type="button" class="btn btn-primary" onClick={scan}>
              {t.scan}
            </button>
          )}
          <button type="button" class="btn" onClick={typeCode}>
            {t.type}
          </button>
          {step.value === 'scanning' && <LocationButton {...location} look="btn-text" />}
        </div>
      )}
      {step.value === 'asking for the location' && (
        <LocationPopup store={storeName(store.value)} onProceed={scanner.scanWithoutLocation} {...location} />
      )}
    </ProductFrame>
  );
}
