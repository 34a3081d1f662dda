import { PictureOfBytes } from '../../components/pictures/PictureOfBytes.tsx';
import { LocalStaticContent } from '../../phoneData/content/LocalStaticContent.ts';
import { useData } from '../../runtime/calls/useData.ts';

/** The content without an attribute is the one for every offer. */
const readContent = () => LocalStaticContent.rows({ where: { AttributeId: 0 }, limit: 1 });

/** What the chain says below every offer. */
export function StaticContent_ByOfferStaticAttributeId({ ExtendedClass }: { ExtendedClass: string }) {
  const [content] = useData(readContent).value ?? [];
  if (!content) return null;
  const { ShowImage, ImageData, ShowDescription, Description } = content;
  return (
    <div class={`stack tight ${ExtendedClass}`}>
      {ShowImage && <PictureOfBytes data={ImageData} />}
      {ShowDescription && <p>{Description}</p>}
    </div>
  );
}
