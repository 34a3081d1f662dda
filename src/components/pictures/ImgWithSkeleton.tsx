import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import './pictures.css';
import { useLostPicture } from './useLostPicture.ts';

interface ImgWithSkeletonProps {
  Src?: string;
  ExtendedClass?: string;
  /** Stands in the picture's place until it is there, and for good, at rest, when it never comes. */
  skeleton?: ComponentChildren;
}

const isVideo = (address: string) => /\.(mp4|webm|mov)(\?|$)/i.test(address);

/** A picture, or a short film, that takes its place only when it can be seen. */
export function ImgWithSkeleton(props: ImgWithSkeletonProps) {
  // Another address is another picture: it begins with the placeholder again.
  return <Picture key={props.Src} {...props} />;
}

function Picture({ Src = '', ExtendedClass = '', skeleton }: ImgWithSkeletonProps) {
  const [isShown, setShown] = useState(false);
  const { isLost, lose } = useLostPicture();
  const image = useRef<HTMLImageElement>(null);
  const ToggleImg = () => {
    if (image.current?.complete && image.current.naturalWidth > 0) setShown(true);
  };
  // A picture that the phone has kept may be complete before anybody listens.
  useLayoutEffect(ToggleImg, []);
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
            onLoadedData={() => setShown(true)}
            onError={lose}
          />
        ) : (
          <img
            class={ExtendedClass}
            src={Src}
            alt=""
            ref={image}
            onLoad={ToggleImg}
            onError={lose}
            loading="lazy"
            decoding="async"
          />
        ))}
    </div>
  );
}
