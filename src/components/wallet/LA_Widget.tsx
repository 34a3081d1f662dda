/*
 * Draws the wallet as one large button: a greeting line, the first balance between two optional
 * texts, then a small line and an icon that each have a switch. The texts come from WidgetStr and
 * the amount from walletAmount, and a click anywhere on it calls OnClick.
 */
import type { WalletStrRec } from '../../model/offers/loyaltyActionRecords.ts';
import type { WidgetStrRec } from '../../model/offers/walletBlockRecords.ts';
import { texts } from '../../runtime/values/texts.ts';
import { InlineSvg } from '../receivedText/InlineSvg.tsx';
import './wallet.css';
import { type LanguageText, walletAmount } from './walletAmount.ts';

const t = texts({
  'pl-PL': { refresh: 'Prosimy o odświeżenie strony' },
  'en-001': { refresh: 'Please refresh the page' },
});

interface LA_WidgetProps {
  WidgetStr: WidgetStrRec;
  /** The balances of both wallets. */
  WalletStr: WalletStrRec;
  /**
   * Decides the decimal sign and the side on which the currency stands, and nothing else here.
   */
  LanguageText: LanguageText;
  OnClick(): unknown;
}

/** The wallet's balance, with the loyalty action's texts around it. */
export function LA_Widget({ WidgetStr, WalletStr, LanguageText, OnClick }: LA_WidgetProps) {
  const { Widget_TextGreeting, Widget_BeforeRedBubble, Widget_AfterRedBubble } = WidgetStr;
  // The user's name does not count as a text. A record with a name alone still shows the request
  // to refresh, and the name is left out.
  const hasTexts = Widget_TextGreeting || Widget_BeforeRedBubble || Widget_AfterRedBubble;
  // Everything lies within a button, so nothing inside may be a button or link of its own. Empty
  // parts are dropped before joining: "Hello" and "Ann" give "Hello, Ann", and a missing greeting
  // gives "Ann" without a stray comma. The balance is drawn even beside the request to refresh, as
  // 0 where it cannot be read.
  return (
    <button type="button" class="wallet-container" onClick={() => OnClick()}>
      <span class="wallet-texts">
        <b class="title-name">
          {hasTexts ? [Widget_TextGreeting, WidgetStr.Widget_UserName].filter(Boolean).join(', ') : t.refresh}
        </b>
        <span class="wallet-content">
          {Widget_BeforeRedBubble}
          {/* Keeps the last words on one line with the balance. */}
          <span class="wallet-content">
            <b class="wallet-amount">
              {walletAmount(WalletStr.First, LanguageText, WidgetStr.Widget_ShowCurrency)}
            </b>
            {Widget_AfterRedBubble}
          </span>
        </span>
        {WidgetStr.Widget_ShowSecondaryText && <small>{WidgetStr.Wifget_SecondaryText}</small>}
      </span>
      {WidgetStr.Widget_ShowSmallIcon && (
        <span class="wallet-logo">
          <InlineSvg markup={WidgetStr.Widget_Smallicon} />
        </span>
      )}
    </button>
  );
}
