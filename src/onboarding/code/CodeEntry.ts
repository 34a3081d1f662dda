import { createModel, signal } from '@preact/signals-core';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { logCodeStep } from './logCodeStep.ts';
import { codeLength } from './typedDigits.ts';

interface CodeEntryEvents {
  /** Checks a complete code. Ends when the answer is there. */
  PinCodeTyped(PinCode: string): Promise<unknown>;
  /** `position` counts from 1. */
  focusBox(position: number): void;
}

const step = { Type: 'typeSMSCode' } as const;

/** The digits of a code that have been typed so far. The boxes show exactly these. */
export const CodeEntry = createModel(({ PinCodeTyped, focusBox }: CodeEntryEvents) => {
  const typed = signal('');
  const checking = new OneAtATime();
  const isChecking = checking.isRunning;

  /** The last digit, the button and the SMS reader may hand over the same code at once: it is checked once. */
  const handOver = async (code: string) => {
    if (code.length !== codeLength) return;
    await checking.run(() => {
      typed.value = code;
      return PinCodeTyped(code);
    });
  };

  /** A digit replaces the one in its box and clears the boxes behind. A complete code can be pasted into any box. */
  const DigitEntered = async (digits: string, position: number) => {
    if (isChecking.peek()) return;
    const isWhole = digits.length === codeLength;
    typed.value = isWhole ? digits : (typed.peek().slice(0, position - 1) + digits).slice(0, codeLength);
    const entered = typed.peek().length;
    logCodeStep({ ...step, Message: 'Type code', Data: String(entered), Action: 'DigitEntered' });
    focusBox(Math.min(entered + 1, codeLength));
    await handOver(typed.peek());
  };

  /**
   * Clears the box and those behind it; when it was empty already, the last digit that was typed. The focus goes there.
   */
  const DigitPrevious = (position: number) => {
    if (isChecking.peek()) return;
    const emptied = Math.max(1, Math.min(position, typed.peek().length));
    typed.value = typed.peek().slice(0, emptied - 1);
    focusBox(emptied);
    logCodeStep({ ...step, Message: 'Digit Previous', Action: 'DigitPrevious' });
  };

  const NextClick = async () => {
    const Data = String(typed.peek().length);
    await handOver(typed.peek());
    logCodeStep({ ...step, Message: 'Type code', Data, Action: 'NextClick', isLate: true });
  };

  const clear = () => {
    typed.value = '';
    focusBox(1);
  };

  return { typed, isChecking, handOver, DigitEntered, DigitPrevious, NextClick, clear };
});
