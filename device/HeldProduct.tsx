import { codeOf } from '../backend/products/productCode.ts';
import { forSale } from '../backend/products/products.ts';
import { heldCode } from './camera.ts';

/** The barcode of a product that the chain does not sell. */
const stranger = '4006381333931';

/** Chooses the barcode that the phone's camera sees. */
export const HeldProduct = () => (
  <section>
    <label>
      Before the camera{' '}
      <select
        value={heldCode}
        onChange={({ currentTarget }) => {
          heldCode.value = currentTarget.value;
        }}
      >
        <option value="">nothing</option>
        <option value={stranger}>a product of another chain</option>
        {forSale.map((product) => (
          <option key={product.id} value={codeOf(product)}>
            {product.name[1]}
          </option>
        ))}
      </select>
    </label>
  </section>
);
