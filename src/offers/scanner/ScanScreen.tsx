import { useModel, useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { previousScreen } from '../../runtime/navigation/navigation.ts';
import { loadView } from '../../runtime/navigation/screen.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background } from '../../runtime/work/failures.ts';
import { ScanProduct } from '../../screens/offers.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { CameraView } from './CameraView.tsx';
import { LocationPopup } from './LocationPopup.tsx';
import { NoCamera } from './NoCamera.tsx';
import { Scanner } from './Scanner.ts';
import { storeName } from './storeName.ts';

const t = texts({
  'pl-PL': {
    scan: 'Zeskanuj kod',
    hint: 'Umieść kod kreskowy produktu w ramce.',
    type: 'Wpisz kod',
  },
  'en-001': { scan: 'Scan a code', hint: 'Hold the product’s barcode in the frame.', type: 'Type the code' },
});

export function ScanScreen() {
  const scanner = useModel(Scanner);
  const { Store, step, Scan, openProduct } = scanner;
  const isWithoutCamera = useSignal(false);
  useEffect(() => {
    const OnReady = async () => {
      await Scan();
      AddAnalyticsLog('scan_item', { product_scan: 'true' });
    };
    void OnReady();
    // The price is to be there as soon as the code is read.
    background('ScanScreen', () => loadView(ScanProduct));
  }, [Scan]);
  const typeCode = () => openProduct('');
  return (
    <ProductFrame page_title="Scanner" title={t.scan} isFromHome onBack={previousScreen}>
      {isWithoutCamera.value ? (
        <NoCamera onType={typeCode} onRetry={() => (isWithoutCamera.value = false)} />
      ) : (
        <div class="stack">
          <CameraView
            isScanning={step.value === 'scanning'}
            lastCode={scanner.knownCode.value}
            onCode={openProduct}
            onMissing={() => (isWithoutCamera.value = true)}
          />
          <p style={{ textAlign: 'center' }}>{t.hint}</p>
          {step.value === 'paused' && (
            <button type="button" class="btn btn-primary" onClick={Scan}>
              {t.scan}
            </button>
          )}
          <button type="button" class="btn" onClick={typeCode}>
            {t.type}
          </button>
        </div>
      )}
      {step.value === 'asking for the location' && (
        <LocationPopup
          store={storeName(Store.value)}
          onProceed={scanner.LocationPopupProceedOnClick}
          onEnable={scanner.EnableGpsOnClick}
        />
      )}
    </ProductFrame>
  );
}
