import { useSignal } from '@preact/signals';
import type { TargetedEvent } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { settings } from '../../settings/settings.ts';
import eCatalog from './eCatalog.html?url&no-inline';
import { LeafletNotice } from './LeafletNotice.tsx';

/** The viewer's page tells how it went before it counts as loaded, but its word may take a moment. */
const patience = 1000;

interface AdobeDamProps {
  asset: string;
  config: string;
}

/**
 * The outside viewer of leaflets. Its code comes from the viewer's own server, so it runs in a page of its
 * own, from which it reaches nothing of the app.
 */
export function AdobeDam({ asset, config }: AdobeDamProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** Undefined while the viewer loads. What happens in it later is its own business. */
  const isShown = useSignal<boolean | undefined>(undefined);
  useEffect(() => {
    const listen = ({ source, data }: MessageEvent<{ isShown?: boolean }>) => {
      if (source === frame.current?.contentWindow) isShown.value = data?.isShown === true;
    };
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, [isShown]);

  /** Without a connection, the browser puts a page of its own into the frame, which tells nothing. */
  const OnLoad = ({ currentTarget }: TargetedEvent<HTMLIFrameElement>) =>
    setTimeout(() => {
      if (currentTarget === frame.current) isShown.value ??= false;
    }, patience);

  if (isShown.value === false) return <LeafletNotice onRetry={() => (isShown.value = undefined)} />;
  const { script, ...servers } = settings.leafletViewer;
  return (
    <div class="adobe-dam">
      {!isShown.value && (
        <div class="adobe-leaflet-spinner">
          <span class="spinner" />
        </div>
      )}
      <iframe
        ref={frame}
        title={asset}
        style={{ opacity: isShown.value ? 1 : 0 }}
        onLoad={OnLoad}
        sandbox="allow-scripts"
        name={JSON.stringify({ script, params: { asset, config, ...servers } })}
        src={eCatalog}
      />
    </div>
  );
}
