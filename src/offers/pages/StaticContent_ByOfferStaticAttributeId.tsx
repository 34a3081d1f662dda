import { PictureOfBytes } from '../../components/pictures/PictureOfBytes.tsx';
import { LocalStaticContent } from '../../phoneData/content/LocalStaticContent.ts';
import { useData } from '../../runtime/calls/useData.ts';

interface StaticContentProps {
  /** The attribute of offers whose content is shown; 0 for what stands below every offer. */
  AttributId?: number;
  ExtendedClass?: string;
}

/** What the back office says about an attribute of offers. */
export const StaticContent_ByOfferStaticAttributeId = ({ AttributId = 0, ...props }: StaticContentProps) => (
  <StaticContent key={AttributId} AttributId={AttributId} {...props} />
);

function StaticContent({ AttributId, ExtendedClass = '' }: StaticContentProps) {
  const rows = useData(() => LocalStaticContent.rows({ where: { AttributeId: AttributId }, limit: 1 }));
  const [content] = rows.value ?? [];
  if (!content) return null;
  const { ShowImage, ImageData, ShowDescription, Description } = content;
  return (
    <div class={`stack tight ${ExtendedClass}`}>
      {ShowImage && <PictureOfBytes data={ImageData} />}
      {ShowDescription && <p>{Description}</p>}
    </div>
  );
}
