import type { TutorialRec } from '../../model/configuration/tutorialRecords.ts';

/** The tutorials before and after this one; 0 where there is none, or where the list does not know it. */
export function neighbours(List: readonly { Tutorial: TutorialRec }[], TutorialId: number) {
  const ids = List.map(({ Tutorial }) => Tutorial.Id);
  const at = ids.indexOf(TutorialId);
  const idAt = (position: number) => (at < 0 ? 0 : (ids[position] ?? 0));
  return { PreviousTutorialId: idAt(at - 1), NextTutorialId: idAt(at + 1) };
}
