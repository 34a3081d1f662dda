import { Zivrana } from '../../phoneData/Zivrana.ts';

const gameOf = (IsJolterama2: boolean) => (IsJolterama2 ? Zivrana.Kipplets2Shake : Zivrana.Kipplets1Shake);

export const isPlayed = (IsJolterama2: boolean): boolean => gameOf(IsJolterama2).peek();

/** The game has been played: until the next cycle of offers it is not to be seen again. */
export function DisableShakeWidget(IsJolterama2: boolean): void {
  gameOf(IsJolterama2).value = true;
}
