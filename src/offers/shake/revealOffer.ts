import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { J4uOfferType } from '../../model/offers/J4uOfferType.ts';
import { LostAnswer } from '../../runtime/work/exceptions.ts';
import { background } from '../../runtime/work/run.ts';
import { ShakedOffer1 } from '../../store/offers/LocalJ4y.ts';
import { TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { ActivateKipplets_New } from './ActivateKipplets_New.ts';
import { DisableShakeWidget } from './DisableShakeWidget.ts';

export type Refusal = 'none left' | 'for the host' | 'not now';

function refreshOffers(): void {
  resetValidity('SyncValidityJ4y');
  TriggerOfflineDataSync(MainSyncUnit.J4Y);
}

/** Brings an offer that has come into being only now. */
async function fetchMissing(OfferIdExt: string): Promise<void> {
  if (!(await ShakedOffer1(OfferIdExt)).length) refreshOffers();
}

/** Asks for the offer that a game has won. Only an offer is a win: whatever else comes is a refusal. */
export async function revealOffer(IsJolterama2: boolean): Promise<{ won: string } | { refusal: Refusal }> {
  const J4uOfferTypeId = IsJolterama2 ? J4uOfferType.Kipplets2 : J4uOfferType.Kipplets;
  const answer = await ActivateKipplets_New({ J4uOfferTypeId }).catch((failure) => {
    // The offer may have been revealed all the same: then the list no longer hides it behind the game.
    if (failure instanceof LostAnswer) void failure.end.then(refreshOffers, refreshOffers);
    throw failure;
  });
  if (answer.NoOffersToReveal) {
    // Its offer has been revealed before, perhaps by an answer that never came. The tile would go on hiding it.
    DisableShakeWidget(IsJolterama2);
    return { refusal: 'none left' };
  }
  if (!answer.Result || !answer.OfferIdExt)
    return { refusal: answer.IsHouseholdMember ? 'for the host' : 'not now' };
  // At once: whoever has gone back meanwhile finds the offer at home.
  DisableShakeWidget(IsJolterama2);
  background('fetchMissing', () => fetchMissing(answer.OfferIdExt));
  return { won: answer.OfferIdExt };
}
