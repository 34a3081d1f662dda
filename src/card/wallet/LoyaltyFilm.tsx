import { useSignal } from '@preact/signals';
import { logTap } from '../../common/analytics/logTap.ts';
import { Icon } from '../../components/icons/Icon.tsx';
import { openExternal } from '../../platform/app/openExternal.ts';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { video: 'Obejrzyj film' }, 'en-001': { video: 'Watch the video' } });

const logFilm = () => logTap('WalletPageMovie');

/** Plays the film in the page. When the address is no film but a web page, a button opens it outside the app. */
export function LoyaltyFilm({ address }: { address: string }) {
  const isNoFilm = useSignal(false);
  if (!isNoFilm.value)
    return (
      // biome-ignore lint/a11y/useMediaCaption: the back office has no captions.
      <video
        class="la-film"
        src={address}
        aria-label={t.video}
        controls
        playsInline
        preload="metadata"
        onPlay={logFilm}
        onError={() => {
          isNoFilm.value = true;
        }}
      />
    );
  const openOutside = () => {
    logFilm();
    return openExternal(address);
  };
  return (
    <button type="button" class="btn" onClick={openOutside}>
      <Icon name="play" />
      {t.video}
    </button>
  );
}
