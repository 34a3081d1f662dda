import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import './pictures.css';
import { useLostPicture } from './useLostPicture.ts';

interface ImgWithSkeletonProps {
  Src?: string;
  ExtendedClass?: string;
  /** The placeholder. It stays when the picture does not load. */
  skeleton?: ComponentChildren;
}

const isVideo = (address: string) => /\.(mp4|webm|mov)(\?|$)/i.test(address);

/** A picture or a short film, with a placeholder until it has loaded. */
export function ImgWithSkeleton(props: ImgWithSkeletonProps) {
  // Another address begins with the placeholder again.
  return <Picture key={props.Src} {...props} />;
}

function Picture({ Src = '', ExtendedClass = '', skeleton }: ImgWithSkeletonProps) {
  const [isShown, setShown] = useState(false);
  const { isLost, lose } = useLostPicture();
  const image = useRef<HTMLImageElement>(null);
  const showWhenLoaded = () => {
    if (image.current?.complete && image.current.naturalWidth > 0) setShown(true);
  };
  // A cached picture may have loaded before `onLoad` was attached.
  useLayoutEffect(showWhenLoaded, []);
  return (
    <div class="img-with-skeleton" data-shown={isShown || undefined} data-failed={isLost || undefined}>
      {!isShown && skeleton}
      {Src &&
        !isLost &&
        (isVideo(Src) ? (
          <video
            class={ExtendedClass}
            src={Src}
            controls
            playsInline
            muted
            // An iPhone loads no more than this before the film plays.
            onLoadedMetadata={() => setShown(true)}
            onError={lose}
          />
        ) : (
          <img
            class={ExtendedClass}
            src={Src}
            alt=""
            ref={image}
            onLoad={showWhenLoaded}
            onError={lose}
            loading="lazy"
            decoding="async"
          />
        ))}
    </div>
  );
}
