import { locationPermission } from '../../platform/senses/locationPermission.ts';

/** Whether the phone tells the app where it is, without asking anybody. */
export async function CheckLocationServices(): Promise<boolean> {
  try {
    return (await (await locationPermission())?.state()) === 'granted';
  } catch {
    return false;
  }
}
