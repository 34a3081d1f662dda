import { VQM_Common_MCW } from '../../src/common/VQM_Common_MCW.ts';
import { clientVariables, ofCustomer, ofPhone } from '../../src/runtime/values/clientVariables.ts';
import { boolean, dateTime, text } from '../../src/runtime/values/fields.ts';

export const { Username } = clientVariables('VQM_Share_MCW', { Username: ofCustomer(text()) });
export const { IsCloseVisible } = clientVariables('KELM_Th', { IsCloseVisible: ofPhone(boolean()) });

/** The offers that may interest the customer, as JSON, and when they were written. This app does not write them. */
export const { QormJson, QormJsonCreateDate } = clientVariables('VQM_Offers_MCW', {
  QormJson: ofCustomer(text()),
  QormJsonCreateDate: ofCustomer(dateTime()),
});

const { IsSvg, IsOnlyLineOrMobil, GTMCode_Android, GTMCode_iOS } = VQM_Common_MCW;

export const GetIsSvg = () => IsSvg.value;
export function SetIsSvg(value: boolean): void {
  IsSvg.value = value;
}

export const GetIsOnlyLineOrMobil = () => IsOnlyLineOrMobil.value;
export function SetIsOnlyLineOrMobil(value = false): void {
  IsOnlyLineOrMobil.value = value;
}

/** The tag manager's containers. */
export function SetGTMSiteProperty(GTMAndroid: string, GTMIOS: string): void {
  GTMCode_Android.value = GTMAndroid;
  GTMCode_iOS.value = GTMIOS;
}
