import { ExpandedContent } from '../../components/ExpandedContent.tsx';
import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { Fact } from '../details/Fact.tsx';
import type { SppDetailsRec } from '../details/SppDetailsRec.ts';

const t = texts({
  'pl-PL': {
    more: 'Więcej o produkcie',
    less: 'Mniej',
    composition: 'Skład',
    allergens: 'Alergeny',
    country: 'Kraj pochodzenia',
    regularUnitPrice: 'Cena regularna za jednostkę',
  },
  'en-001': {
    more: 'More about the product',
    less: 'Less',
    composition: 'Ingredients',
    allergens: 'Allergens',
    country: 'Country of origin',
    regularUnitPrice: 'Regular unit price',
  },
});

/** Further facts, which one has to open. */
export function MoreAboutProduct({ product }: { product: SppDetailsRec }) {
  const { AdditionalPromoRulesDescript: rules } = product;
  const facts = [
    [t.composition, product.Composition],
    [t.allergens, product.Allergens],
    [t.country, product.CountryOfOrigin],
    [t.regularUnitPrice, product.RegularPricePerUnit],
  ] as const;
  if (!rules && !facts.some(([, text]) => text)) return null;
  return (
    <ExpandedContent OpenLabel={t.less} ClosedLabel={t.more}>
      <div class="stack">
        {facts.map(([name, text]) => (
          <Fact key={name} name={name}>
            {text}
          </Fact>
        ))}
        {rules && <InjectHTML HTML={rules} />}
      </div>
    </ExpandedContent>
  );
}
