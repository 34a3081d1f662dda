import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { ContentType } from '../../model/configuration/ContentType.ts';
import type { TutorialContentRec } from '../../model/configuration/tutorialRecords.ts';

interface TutorialPageProps {
  /** Undefined until the back end has sent it. */
  page?: TutorialContentRec;
  onPointerDown(event: PointerEvent): void;
  onPointerUp(event: PointerEvent): void;
}

export function TutorialPage({ page, ...swipe }: TutorialPageProps) {
  return (
    <section class="tutorial-page" {...swipe}>
      {page?.ContentTypeId === ContentType.Video ? (
        <video src={page.ContentURL} loop={page.IsLoop} autoplay muted playsInline />
      ) : (
        <ImgWithSkeleton Src={page?.ContentURL} skeleton={<div class="skeleton" />} />
      )}
      <div aria-live="polite">
        <h2>{page?.Title}</h2>
        <p>{page?.Text}</p>
      </div>
    </section>
  );
}
