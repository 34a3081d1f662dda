/*
 * Switches between shaking and the prize with one signal, so the game can be played again and
 * again.
 */
import { useSignal } from '@preact/signals';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { ShakeIt } from '../../src/components/shakeGame/ShakeIt.tsx';
import { J4UKipplets_v2 } from '../../src/offers/shakeGame/J4UKipplets.tsx';
import { LocalJ4y } from '../../src/phoneData/offers/LocalJ4y.ts';
import { useData } from '../../src/runtime/calls/useData.ts';

/** The shake game from its first shake to the offer that it gives. */
export function Shaking() {
  const isWon = useSignal(false);
  // Returns a handler and changes nothing until that is called. show(true) runs when the shakes
  // are reached and show(false) on a click on the prize, which brings the shaking back.
  const show = (hasWon: boolean) => () => {
    isWon.value = hasWon;
    return undefined;
  };
  // Without a matching row, or before it is read, offer is undefined and the prize gets an empty
  // OfferExtId.
  const [offer] = useData(() => LocalJ4y.rows({ where: { IsKipplets: true }, limit: 1 })).value ?? [];
  return (
    <Layout_Zivrana title="Jolterama">
      {isWon.value ? (
        <J4UKipplets_v2 OfferExtId={offer?.OfferIdExt ?? ''} IsJolterama2={false} Click={show(false)} />
      ) : (
        <ShakeIt ReachMaxShakes={show(true)} />
      )}
    </Layout_Zivrana>
  );
}
