/*
 * Lays out the loyalty action as one article, from the headline through amounts, hints, pictures
 * and film down to the links. Texts, icon markup and switches come from the page record, and the
 * balances from the wallet record. The amount, the description and the links component are drawn
 * regardless, while the other blocks need a filled text or a switch that is on. Image addresses
 * double as keys, and empty ones are dropped before the pictures are drawn.
 */
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import { InlineSvg } from '../../components/receivedText/InlineSvg.tsx';
import { type LanguageText, walletAmount } from '../../components/wallet/walletAmount.ts';
import type { PageStrRec, WalletStrRec } from '../../model/offers/loyaltyActionRecords.ts';
import { LoyaltyFilm } from './LoyaltyFilm.tsx';
import './walletDetails.css';
import { WalletLinks } from './WalletLinks.tsx';

interface LA_DetailsProps {
  /**
   * Switches and texts are independent: a block that is switched on with an empty text still draws
   * its paragraph.
   */
  PageStr: PageStrRec;
  /** The balances of both wallets. */
  WalletStr: WalletStrRec;
  /**
   * Affects only the first balance, through walletAmount. The second is a plain count: "8" shows
   * 8, and an unreadable text shows 0.
   */
  LanguageText: LanguageText;
}

/** The loyalty action's page, with the texts and pictures of the back office. */
export const LA_Details = ({ PageStr: page, WalletStr, LanguageText }: LA_DetailsProps) => (
  <article class="stack">
    {page.Page_Headline && <h2>{page.Page_Headline}</h2>}
    <div class="amount-container">
      {page.Page_MainIcon && <InlineSvg markup={page.Page_MainIcon} />}
      <b>{walletAmount(WalletStr.First, LanguageText, page.Page_ShowCurrency)}</b>
      {page.Page_TextwithAmount}
    </div>
    {page.Page_ShowTextforStiker && (
      <p class="wallet-offers-amount">
        <b>{Number(WalletStr.Second) || 0}</b>
        {page.Page_TextforStiker}
      </p>
    )}
    {page.Page_ShowSecondaryText && <p>{page.Page_SecondaryText}</p>}
    {page.Page_ShowDedline && <p class="hint">{page.Page_TextforDedline}</p>}
    {[page.Page_Image1, page.Page_Image2, page.Page_Image3].filter(Boolean).map((address) => (
      <ImgWithSkeleton
        key={address}
        Src={address}
        ExtendedClass="la-image"
        skeleton={<div class="la-image skeleton" />}
      />
    ))}
    {page.Page_Video && <LoyaltyFilm address={page.Page_Video} />}
    {page.Page_TextHeadline && <h2>{page.Page_TextHeadline}</h2>}
    <InjectHTML HTML={page.Page_Description} />
    <WalletLinks page={page} />
  </article>
);
