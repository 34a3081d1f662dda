import type { ScreenErrorType } from '../../model/ScreenErrorType.ts';
import { useBackKey } from '../../runtime/backKey.ts';
import { texts } from '../../runtime/texts.ts';
import { HeaderRow } from '../../theme/layouts/HeaderRow.tsx';
import { MainFlow } from '../MainFlow.ts';
import { StepHeading } from '../StepHeading.tsx';
import type { KxAccountExist } from './KxAccountExist.ts';
import type { KxExistAccountFlow } from './KxExistAccountFlow.ts';

// The steps in which a shopper gets an account, or answers what an account waits for. Until the app can do
// that itself, each of them says where it is done.

interface Events {
  Finish(NextStep: MainFlow, CustomerId: number): unknown;
  Back(NextStep: MainFlow): unknown;
}

interface NewAccountMainProps extends Events {
  PhoneNumber: string;
  PinCode: string;
  HouseholdMemberId: number;
  Locale: string;
  IsIos: boolean;
  ErrorMessage(Message: string): unknown;
  KXCardEvent(): unknown;
}

interface AccountExistMainProps extends Events {
  StepInput: KxExistAccountFlow;
  CustomerId: number;
  StoreId: number;
  Locale: string;
  HouseholdMemberId: number;
  CustomerExternalId: string;
  PhoneCode: string;
  PinCode: string;
  IsIos: boolean;
  Error(Message: string, ScreenErrorTypeId: ScreenErrorType | ''): unknown;
  KXCardEvent(): unknown;
}

interface AccountExistProps extends Events {
  StepInput: KxAccountExist | 0;
  CustomerId: number;
  CustomerExternalId: string;
  HouseholdMemberId: number;
  Error(Message: string): unknown;
}

const t = texts({
  'pl-PL': {
    title: 'Konto założysz w sklepie',
    text: 'W aplikacji jeszcze się tego nie da zrobić. Podejdź do kasy, a potem zaloguj się tu tym samym numerem.',
    answerTitle: 'Dokończysz to w sklepie',
    back: 'Wróć',
  },
  'en-001': {
    title: 'Your account is created in the shop',
    text: 'The app cannot do that yet. Please ask at the till, and then sign in here with the same number.',
    answerTitle: 'This is completed in the shop',
    back: 'Go back',
  },
});

function InTheShop({ title, Back }: { title: string } & Pick<Events, 'Back'>) {
  const goBack = () => Back(MainFlow.VerifyPhoneNumber);
  useBackKey(goBack);
  return (
    <>
      <HeaderRow EventHeaderLeft={goBack} />
      <div class="stack">
        <StepHeading>{title}</StepHeading>
        <p>{t.text}</p>
        <button type="button" class="btn btn-primary" onClick={goBack}>
          {t.back}
        </button>
      </div>
    </>
  );
}

export const NewAccountMain = ({ Back }: NewAccountMainProps) => <InTheShop title={t.title} Back={Back} />;
export const AccountExistMain = ({ Back }: AccountExistMainProps) => (
  <InTheShop title={t.title} Back={Back} />
);
export const AccountExist = ({ Back }: AccountExistProps) => <InTheShop title={t.answerTitle} Back={Back} />;
