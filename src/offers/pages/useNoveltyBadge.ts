import { OfferStaticAttribute } from '../../model/configuration/OfferStaticAttribute.ts';
import { LocalStaticContent } from '../../phoneData/content/LocalStaticContent.ts';
import { useData } from '../../runtime/calls/useData.ts';

const GetLocalStaticContentNovelty = () =>
  LocalStaticContent.rows({ where: { AttributeId: OfferStaticAttribute.Novelty }, limit: 1 });

/** The picture that marks new products, when the back office has sent one. */
export function useNoveltyBadge(): Uint8Array | undefined {
  const [novelty] = useData(GetLocalStaticContentNovelty).value ?? [];
  return novelty?.ShowImage ? novelty.ImageData : undefined;
}
