import { PictureOfBytes } from '../../components/pictures/PictureOfBytes.tsx';
import { LocalStaticContent } from '../../phoneData/content/LocalStaticContent.ts';
import { useData } from '../../runtime/calls/useData.ts';

interface StaticContentProps {
  /** An attribute of offers. Without one, the content is the one for every offer. */
  AttributId?: number;
  ExtendedClass?: string;
}

/** What the chain says about offers with an attribute, or about all of them. */
export function StaticContent_ByOfferStaticAttributeId({
  AttributId: AttributeId = 0,
  ExtendedClass = '',
}: StaticContentProps) {
  const read = () => LocalStaticContent.rows({ where: { AttributeId }, limit: 1 });
  const [content] = useData(read, { inputs: [AttributeId] }).value ?? [];
  if (!content) return null;
  const { ShowImage, ImageData, ShowDescription, Description } = content;
  return (
    <div class={`stack tight ${ExtendedClass}`}>
      {ShowImage && <PictureOfBytes data={ImageData} />}
      {ShowDescription && <p>{Description}</p>}
    </div>
  );
}
