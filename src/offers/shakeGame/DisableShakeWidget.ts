import { Zivrana } from '../../phoneData/Zivrana.ts';

const gameOf = (IsJolterama2: boolean) => (IsJolterama2 ? Zivrana.Kipplets2Shake : Zivrana.Kipplets1Shake);

export const isPlayed = (IsJolterama2: boolean): boolean => gameOf(IsJolterama2).peek();

/** Hides a game that has been played, until the next cycle of offers. */
export function DisableShakeWidget(IsJolterama2: boolean): void {
  gameOf(IsJolterama2).value = true;
}
