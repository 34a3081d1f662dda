/*
 * Draws the wallet's popup from a record of texts and switches and a record of balances. The first
 * balance is shown in every case, written as money by walletAmount, while the second is a plain
 * number that needs its switch. No state is kept here: closing and going on to the details are
 * left to the two callbacks.
 */
import type { WalletStrRec } from '../../model/offers/loyaltyActionRecords.ts';
import type { PopupStrRec } from '../../model/offers/walletBlockRecords.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Icon } from '../icons/Icon.tsx';
import { Popup } from '../messages/Popup.tsx';
import './wallet.css';
import { type LanguageText, walletAmount } from './walletAmount.ts';

const t = texts({
  'pl-PL': { wallet: 'Portmonetka', details: 'Szczegóły' },
  'en-001': { wallet: 'Wallet', details: 'Details' },
});

interface LA_PopupProps {
  PopupStr: PopupStrRec;
  /** The balances of both wallets. */
  WalletStr: WalletStrRec;
  /**
   * Governs only how the amount is written. The words in `t` are read without it.
   */
  LanguageText: LanguageText;
  CloseWallet(): unknown;
  DetailsClicked(): Onward;
}

/** The balances of both wallets, and a button that opens the wallet's page. */
export function LA_Popup({ PopupStr, WalletStr, LanguageText, CloseWallet, DetailsClicked }: LA_PopupProps) {
  // Goes to Popup as its actions, apart from the body. The hint under the button needs no switch:
  // an empty text leaves it out.
  const details = (
    <>
      <button type="button" class="btn btn-primary" onClick={() => DetailsClicked()}>
        {t.details}
        <Icon name="arrowRight" />
      </button>
      {PopupStr.Popup_textUnderBtn && <p class="hint text-under-button">{PopupStr.Popup_textUnderBtn}</p>}
    </>
  );
  // An empty headline falls back to the wallet's name. Balances arrive as text, and what does not
  // read as a number counts as 0, so NaN is not shown: "12.5" in First becomes 12,50 in Polish,
  // but "12,5" would become 0,00. Second is not rounded or padded.
  return (
    <Popup
      title={PopupStr.Popup_headline || t.wallet}
      ExtendedClass="walletdetails"
      onClose={CloseWallet}
      actions={details}
    >
      <p class="amount-container">
        <b>{walletAmount(WalletStr.First, LanguageText, PopupStr.Popup_ShowCurrency)}</b>
        {PopupStr.Popup_TextWithAmount}
      </p>
      {PopupStr.Popup_ShowTextforStiker && (
        <p class="wallet-offers-amount">
          <b>{Number(WalletStr.Second) || 0}</b>
          {PopupStr.Popup_TextforStiker}
        </p>
      )}
      {PopupStr.Popup_ShowSecondaryText && <p>{PopupStr.Popup_SecondaryText}</p>}
      {PopupStr.Popup_ShowDedline && <p class="hint">{PopupStr.Popup_TextforDedline}</p>}
    </Popup>
  );
}
