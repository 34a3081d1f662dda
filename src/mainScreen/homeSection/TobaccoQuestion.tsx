/*
 * Asks for the consent to tobacco offers and sends the answer. Both answer buttons go through one
 * `OneAtATime`, which runs `answer` with the customer's choice. Nothing here hides the question:
 * `HomeQuestions` shows it as long as `Zivrana.Segmentation_Tabacco` is set.
 */
import { useState } from 'preact/hooks';
import { logTap } from '../../common/analytics/logTap.ts';
import { changeTobaccoConsent } from '../../menu/account/tobaccoConsent.ts';
import { LegalCategory } from '../../model/configuration/LegalCategory.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { AcceptedLegalAndTerms } from '../../screens/menu.ts';
import { HomeQuestion } from './HomeQuestion.tsx';
import { TobaccoPopupAnswer } from './homeCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Oferty wyrobów tytoniowych',
    text: 'Czy chcesz otrzymywać informacje o wyrobach tytoniowych? Są tylko dla osób pełnoletnich.',
    accept: 'Tak, zgadzam się',
    reject: 'Nie, dziękuję',
    terms: 'Warunki zgody',
  },
  'en-001': {
    title: 'Offers on tobacco products',
    text: 'Would you like to hear about tobacco products? This is for adults only.',
    accept: 'Yes, I agree',
    reject: 'No, thank you',
    terms: 'About this consent',
  },
});

/** The question stays until the back end has the answer. */
async function answer(Answer: boolean, Message: string): Promise<void> {
  // Logged before the call, so the tap is on record even if sending the answer fails.
  logTap(Message);
  // Awaited so that `answering` counts as running until the change is through, which keeps both
  // buttons disabled.
  await changeTobaccoConsent(Answer, { send: TobaccoPopupAnswer });
}
const accept = () => answer(true, 'TobaccoPopupAccept');
const reject = () => answer(false, 'TobaccoPopupReject');

/**
 * Reading the terms is no answer. It does not go through `answering`, so its button stays usable
 * while an answer is being sent.
 */
const readTerms = () =>
  to(AcceptedLegalAndTerms, {
    IsShownOnly: true,
    LegalCategoryId: LegalCategory.SegmentationTabacco,
  });

/** Asks whether the customer wants to hear of tobacco. */
export function TobaccoQuestion() {
  // Of the two answers, only the first one counts.
  const [answering] = useState(() => new OneAtATime());
  // The instance is kept in state, as a new one on each render would forget the running answer.
  // Reading the signal here redraws the buttons when it changes.
  const isAnswered = answering.isRunning.value;
  const actions = (
    <>
      <button
        type="button"
        class="btn btn-primary"
        disabled={isAnswered}
        onClick={() => answering.run(accept)}
      >
        {t.accept}
      </button>
      <button type="button" class="btn" disabled={isAnswered} onClick={() => answering.run(reject)}>
        {t.reject}
      </button>
      <button type="button" class="btn-text" onClick={readTerms}>
        {t.terms}
      </button>
    </>
  );
  return (
    <HomeQuestion title={t.title} actions={actions}>
      <p>{t.text}</p>
    </HomeQuestion>
  );
}
