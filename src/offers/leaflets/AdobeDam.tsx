import { useSignal } from '@preact/signals';
import type { TargetedEvent } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { useTimeout } from '../../runtime/work/timers.ts';
import { settings } from '../../settings/settings.ts';
import { LeafletNotice } from './LeafletNotice.tsx';

/** The viewer's page says that it runs before it counts as loaded, but its message may arrive so many milliseconds later. */
const patienceForMessage = 1_000;
/** After so many milliseconds without a leaflet there is another try. */
const patience = 20_000;

interface AdobeDamProps {
  /** The leaflet's name. */
  title: string;
  asset: string;
  config: string;
}

/** The outside viewer of leaflets, or a button for another try when it has shown nothing. */
export function AdobeDam(props: AdobeDamProps) {
  const hasFailed = useSignal(false);
  return hasFailed.value ? (
    <LeafletNotice onRetry={() => (hasFailed.value = false)} />
  ) : (
    <Viewer {...props} onFailure={() => (hasFailed.value = true)} />
  );
}

/**
 * The viewer's code comes from its own server, so it runs in a page of its own, from which it reaches nothing of the
 * app. The spinner behind that page is seen until something is drawn over it.
 */
function Viewer({ title, asset, config, onFailure }: AdobeDamProps & { onFailure(): void }) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** The latest message of the viewer's page. Once it has drawn the leaflet, its further messages do not count. */
  const state = useSignal<'runs' | 'has drawn' | undefined>(undefined);
  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow || state.value === 'has drawn') return;
      if (data === 'runs' || data === 'has drawn') state.value = data;
      else onFailure();
    };
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, []);
  useTimeout(() => state.value !== 'has drawn' && onFailure(), patience);

  /** Without a connection, the browser loads an error page of its own into the frame, which sends no message. */
  const expectMessage = ({ currentTarget }: TargetedEvent<HTMLIFrameElement>) =>
    setTimeout(() => currentTarget.isConnected && !state.value && onFailure(), patienceForMessage);

  const { script: _, ...servers } = settings.leafletViewer;
  return (
    <div class="adobe-dam">
      {state.value !== 'has drawn' && (
        <div class="adobe-leaflet-spinner">
          <span class="spinner" />
        </div>
      )}
      <iframe
        ref={frame}
        title={title}
        style={{ opacity: state.value ? 1 : 0 }}
        onLoad={expectMessage}
        sandbox="allow-scripts"
        name={JSON.stringify({ asset, config, ...servers })}
        src="/eCatalog.html"
      />
    </div>
  );
}
