/*
 * Shows the warnings below each other, each with the values that its case needs. The general block
 * is chosen by an error type, or is given a scanned code and a store without a type.
 */
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { Warning_GeneralBlock } from '../../src/components/warnings/Warning_GeneralBlock.tsx';
import { Warning_ReCaptcha } from '../../src/components/warnings/Warning_ReCaptcha.tsx';
import { Warning_Vuzire } from '../../src/components/warnings/Warning_Vuzire.tsx';
import { ErrorType } from '../../src/model/events/ErrorType.ts';
import { ScreenErrorType } from '../../src/model/events/ScreenErrorType.ts';

/**
 * The names are taken out of ScreenErrorType as they are spelled there, so a rename has to be made
 * in both places.
 */
const { SMSSedningErrorBlocked, SMSSedningErrorSending, PutAppUnavailable, CloudDown } = ScreenErrorType;

/**
 * The details differ by case: minutes for a block, a phone number for a message that was not sent.
 */
export const Warnings = () => (
  <Layout_Zivrana title="Zivrana">
    <Warning_GeneralBlock ErrorTypeId={PutAppUnavailable} />
    <Warning_GeneralBlock ErrorTypeId={SMSSedningErrorBlocked} BlokedMinutes={15} />
    <Warning_GeneralBlock ErrorTypeId={SMSSedningErrorSending} PhoneNumber="+48 601 234 567" />
    <Warning_GeneralBlock EanCode="5901234123457" ScannedStore="Poznań, ul. Głogowska 12" />
    <Warning_GeneralBlock ErrorTypeId={CloudDown} />
    <Warning_ReCaptcha />
    <Warning_Vuzire ErrorMessageCode="E-1042" />
    <Warning_Vuzire ErrorTypeId={ErrorType.BlockedUser} HideZivmora />
  </Layout_Zivrana>
);
