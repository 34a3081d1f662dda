import { locationPermission } from '../../platform/senses/locationPermission.ts';

/** Whether the app may know the phone's position already, without a question to the shopper. */
export async function CheckLocationServices(): Promise<boolean> {
  try {
    return (await (await locationPermission())?.state()) === 'granted';
  } catch {
    return false;
  }
}
