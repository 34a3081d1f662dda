import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { ContentType } from '../../model/configuration/ContentType.ts';
import type { TutorialContentRec } from '../../model/configuration/tutorialRecords.ts';

import { AnimationPlayer } from './AnimationPlayer.tsx';

interface TutorialPageProps {
  /** Undefined until the back end has sent it. */
  page?: TutorialContentRec;
  onPointerDown(event: PointerEvent): void;
  onPointerUp(event: PointerEvent): void;
}

export function TutorialPage({ page, ...swipe }: TutorialPageProps) {
  return (
    <section class="tutorial-page" {...swipe}>
      <Content {...page} />
      <div aria-live="polite">
        <h2>{page?.Title}</h2>
        <p>{page?.Text}</p>
      </div>
    </section>
  );
}

function Content({ ContentTypeId, ContentURL = '', IsLoop = false }: Partial<TutorialContentRec>) {
  if (ContentTypeId === ContentType.Video)
    return <video src={ContentURL} loop={IsLoop} autoplay muted playsInline />;
  if (ContentTypeId === ContentType.Animation)
    return <AnimationPlayer ContentURL={ContentURL} IsLoop={IsLoop} />;
  return <ImgWithSkeleton Src={ContentURL || undefined} skeleton={<div class="skeleton" />} />;
}
