/*
 * Puts menu rows, two switches and a question with a delete button on one page, and exports the
 * bottom menu separately. The second row, the first switch and the question all wait on the same
 * 1.5 second timer, so what each block shows while an action runs can be seen. The first switch
 * then takes the chosen value, while the second reports an error and stays as it was.
 */
import { useSignal } from '@preact/signals';
import { AgreedSwitch } from '../../src/components/forms/AgreedSwitch.tsx';
import { Decision } from '../../src/menu/Decision.tsx';
import { MenuEntry } from '../../src/menu/MenuEntry.tsx';
import { MoreWidget } from '../../src/menu/more/MoreWidget.tsx';
import { texts } from '../../src/runtime/values/texts.ts';
import { FeedbackMessage_Type, showFeedback } from '../../src/runtime/work/feedback.ts';
import { Page } from '../../src/shell/Page.tsx';

const t = texts({
  'pl-PL': {
    title: 'Ustawienia',
    language: 'Język',
    polish: 'Polski',
    waits: 'Czeka na odpowiedź',
    agreed: 'Powiadomienia o okazjach',
    refused: 'Zawsze odmawia',
    no: 'Nie da się tego zmienić',
    question: 'Usunąć listę zakupów?',
    consequence: 'Nie da się jej przywrócić.',
    delete: 'Usuń',
  },
  'en-001': {
    title: 'Settings',
    language: 'Language',
    polish: 'English',
    waits: 'Waiting for an answer',
    agreed: 'Notifications about offers',
    refused: 'Always refuses',
    no: 'This cannot be changed',
    question: 'Delete the shopping list?',
    consequence: 'You cannot get it back.',
    delete: 'Delete',
  },
});

/**
 * setTimeout hands its third argument to resolve, so the promise gives undefined after 1500 ms. It
 * never rejects.
 */
const answer = () => new Promise<undefined>((resolve) => setTimeout(resolve, 1500, undefined));

export const More = () => <MoreWidget isShown={false} OnClickBottomItem={() => {}} />;

export function MenuBlocks() {
  const isOn = useSignal(true);
  // The signal is written only after the wait. If the switch is on and false is chosen, IsOn stays
  // true for 1.5 seconds and then becomes false.
  const agree = async (chosen: boolean) => {
    await answer();
    isOn.value = chosen;
  };
  // Nothing is stored here, and IsOn is the constant false for this switch, so the message is the
  // only result.
  const refuse = async () => {
    await answer();
    showFeedback(t.no, FeedbackMessage_Type.Error);
  };
  return (
    <Page title={t.title} back={() => undefined}>
      <ul class="list">
        <MenuEntry icon="globe" label={t.language} hint={t.polish} open={() => undefined} />
        <MenuEntry icon="clock" label={t.waits} open={answer} />
      </ul>
      <AgreedSwitch IsOn={isOn.value} change={agree}>
        {t.agreed}
      </AgreedSwitch>
      <AgreedSwitch IsOn={false} change={refuse}>
        {t.refused}
      </AgreedSwitch>
      <Decision icon="trash" question={t.question} answer={t.delete} decide={answer}>
        <p>{t.consequence}</p>
      </Decision>
    </Page>
  );
}
