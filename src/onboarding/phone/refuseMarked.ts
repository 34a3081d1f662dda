import { UserException } from '../../runtime/work/exceptions.ts';

const markers = /\[(RC|FCERR)\]/;

/** The back end marks some texts as not meant for shoppers: the error screen explains these in its own words. */
export function refuseMarked(ErrorMessage: string): void {
  if (markers.test(ErrorMessage)) throw new UserException('VQM_Onboarding_MCW.SMSRestriction', ErrorMessage);
}
