import type { TutorialRec } from '../../model/configuration/tutorialRecords.ts';

/** The ids of the tutorials before and after this one; 0 for none, or when the list lacks this one. */
export function neighbours(List: readonly { Tutorial: TutorialRec }[], TutorialId: number) {
  const ids = List.map(({ Tutorial }) => Tutorial.Id);
  const at = ids.indexOf(TutorialId);
  const idAt = (position: number) => (at < 0 ? 0 : (ids[position] ?? 0));
  return { PreviousTutorialId: idAt(at - 1), NextTutorialId: idAt(at + 1) };
}
