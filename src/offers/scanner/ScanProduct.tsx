import { useSignal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { back, noteInputs } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { ScanProduct as own } from '../../screens/offers.ts';
import { FindNearestStore } from '../../stores/data/nearest/FindNearestStore.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { CheckedProduct } from './CheckedProduct.tsx';
import { CodeEntry } from './CodeEntry.tsx';
import type { Question } from './Question.ts';

const t = texts({ 'pl-PL': { title: 'Sprawdź cenę' }, 'en-001': { title: 'Check a price' } });

/** The price of a product in one store. Without a code it has to be typed. */
export function ScanProduct(inputs: Question) {
  const question = useSignal({ ...inputs, TypeEan: inputs.TypeEan || !inputs.ScanedCode });
  const { ScanedCode, TypeEan } = question.value;
  const change = (changed: Partial<Question>) => {
    question.value = { ...question.value, ...changed };
    // Coming back after a failure shows the same product.
    noteInputs(own, question.value);
  };
  // The shopper may have begun to type before the phone knew whether this is a store: it finds out meanwhile.
  const [search] = useState(() => (TypeEan && !inputs.StoreCode ? FindNearestStore() : undefined));
  const check = async (typed: string) => {
    const found = await search;
    const { StoreCode, IsInStore } = found ? { ...found, StoreCode: found.Store.Code } : question.peek();
    // Whoever is in no store wants to know what the product costs in their own.
    change({ StoreCode: IsInStore ? StoreCode : '', IsInStore, ScanedCode: typed, TypeEan: false });
  };
  const wasTyped = inputs.TypeEan && !TypeEan;
  return (
    <ProductFrame
      page_title="ScanProduct"
      title={t.title}
      onBack={() => (wasTyped ? void change({ TypeEan: true }) : back())}
    >
      {TypeEan ? (
        <CodeEntry typedBefore={ScanedCode} onCode={check} />
      ) : (
        <CheckedProduct key={ScanedCode} {...question.value} />
      )}
    </ProductFrame>
  );
}
