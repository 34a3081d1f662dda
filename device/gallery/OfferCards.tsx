import { languageOf } from '../../src/model/Language.ts';
import { J4U_Spp } from '../../src/offers/cards/J4U_Spp.tsx';
import { QorActions } from '../../src/offers/cards/QorActions.tsx';
import { toActionDetails } from '../../src/offers/details/ActionDetailsRec.ts';
import { toSppDetails } from '../../src/offers/details/SppDetailsRec.ts';
import { Jolterama } from '../../src/offers/game/Jolterama.tsx';
import { OfferStrip } from '../../src/offers/strips/OfferStrip.tsx';
import { now } from '../../src/runtime/dateTime.ts';
import { currentLocale, texts } from '../../src/runtime/texts.ts';
import { LocalJ4yRec } from '../../src/store/offers/LocalJ4y.ts';
import { ProductCard_Size } from '../../src/theme/cards/ProductCard_Size.ts';
import { Layout_Zivrana } from '../../src/theme/layouts/Layout_Zivrana.tsx';
import { exampleOffers } from './exampleOffers.ts';
import { switchOn } from './switchOn.ts';

const t = texts({ 'pl-PL': { title: 'Karty okazji' }, 'en-001': { title: 'Offer cards' } });

export function OfferCards() {
  switchOn('OmnibusNewEnabled');
  return (
    <Layout_Zivrana title={t.title}>
      <div class="stack">
        <Cards name="largest" />
        <Cards name="large" />
        <Cards name="medium" />
        <Cards name="small" />
        <Games />
      </div>
    </Layout_Zivrana>
  );
}

const hour = 3600;

/** One that is open, and one that opens in an hour and a half. */
const Games = () => (
  <OfferStrip title="Jolterama" rows={[0, 1.5 * hour]} Size={ProductCard_Size.large}>
    {(S2TimerSeconds) => (
      <li key={S2TimerSeconds}>
        <Jolterama
          IsJolterama2nd
          ListJ4YItem={LocalJ4yRec({ S2LocalTime: now(), S2TimerSeconds, S2ShowTimer: S2TimerSeconds > 0 })}
        />
      </li>
    )}
  </OfferStrip>
);

function Cards({ name }: { name: keyof typeof ProductCard_Size }) {
  const Size = ProductCard_Size[name];
  return (
    <OfferStrip title={name} rows={exampleOffers(languageOf(currentLocale.value))} Size={Size}>
      {(row) => (
        <li key={row.Id}>
          {row.SppId ? (
            <J4U_Spp Spp={toSppDetails(row)} Size={Size} />
          ) : (
            <QorActions Action={toActionDetails(row)} Size={Size} />
          )}
        </li>
      )}
    </OfferStrip>
  );
}
