import { UserException } from '../../runtime/work/exceptions.ts';

const markers = /\[(RC|FCERR)\]/;

/** The back end marks some texts as not for reading: the error screen explains them in its own words. */
export function refuseMarked(ErrorMessage: string): void {
  if (markers.test(ErrorMessage)) throw new UserException('VQM_Onboarding_MCW.SMSRestriction', ErrorMessage);
}
