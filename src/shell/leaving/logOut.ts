import { HomeSection } from '../../model/HomeSection.ts';
import { openSection } from '../openSections.ts';
import { DoLogout } from './DoLogout.ts';

/** Signs the customer out, and begins again where one signs in. */
export async function logOut(): Promise<void> {
  await DoLogout();
  await openSection(HomeSection.Welcome);
}

/** The back end has asked for it: no screen may go on showing what was the customer's. */
export async function logOutOnDemand(): Promise<void> {
  try {
    await DoLogout();
  } finally {
    await openSection(HomeSection.Welcome);
  }
}
