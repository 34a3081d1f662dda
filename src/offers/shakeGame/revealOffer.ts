import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { J4uOfferType } from '../../model/offers/J4uOfferType.ts';
import { LocalJ4y } from '../../phoneData/offers/LocalJ4y.ts';
import { change } from '../../runtime/calls/change.ts';
import { synchronized, TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { ActivateKipplets_New } from './ActivateKipplets_New.ts';
import { DisableShakeWidget } from './DisableShakeWidget.ts';
import { latestPrize } from './withGames.ts';

export type Refusal = 'none left' | 'for the host' | 'not now';
type Outcome = { won: string } | { refusal: Refusal };

/** Plays the game at the back end. An answer without an offer is a refusal, whatever it says. */
async function play(J4uOfferTypeId: J4uOfferType): Promise<Outcome> {
  const answer = await ActivateKipplets_New({ J4uOfferTypeId });
  if (answer.NoOffersToReveal) return { refusal: 'none left' };
  if (answer.Result && answer.OfferIdExt) return { won: answer.OfferIdExt };
  return { refusal: answer.IsHouseholdMember ? 'for the host' : 'not now' };
}

/** Asks for the offer that a game has won. */
export async function revealOffer(IsJolterama2: boolean): Promise<Outcome> {
  const hidden = (await LocalJ4y.rows({ where: { IsKipplets: true } })).map(({ OfferIdExt }) => OfferIdExt);
  const outcome = await change<Outcome>({
    expire: () => resetValidity('SyncValidityJ4y'),
    // The phone may not have the revealed offer yet.
    fetch: () => TriggerOfflineDataSync(MainSyncUnit.J4Y),
    make: () => play(IsJolterama2 ? J4uOfferType.Kipplets2 : J4uOfferType.Kipplets),
    async find() {
      await synchronized(MainSyncUnit.J4Y);
      const shown = await LocalJ4y.rows({ where: { IsKipplets: false } });
      const revealed = shown.find(({ OfferIdExt }) => hidden.includes(OfferIdExt));
      return revealed !== undefined && { won: revealed.OfferIdExt };
    },
  });
  // Also when none is left: then an earlier answer was lost that had revealed the offer, and the game's tile still hides it.
  if ('won' in outcome || outcome.refusal === 'none left') DisableShakeWidget(IsJolterama2);
  if ('won' in outcome) latestPrize.value = outcome.won;
  return outcome;
}
