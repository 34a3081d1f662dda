import { useEffect, useState } from 'preact/hooks';

/** Browsers tell every kind of picture by its first bytes, except drawings, which are text. */
const kindOf = (data: Uint8Array) => (data[0] === '<'.charCodeAt(0) ? 'image/svg+xml' : '');

/** The badge of a new product as the back end sends it. */
export function Novelty2({ data }: { data: Uint8Array }) {
  const [address, setAddress] = useState('');
  useEffect(() => {
    if (!data.length) return;
    const made = URL.createObjectURL(new Blob([new Uint8Array(data)], { type: kindOf(data) }));
    setAddress(made);
    return () => URL.revokeObjectURL(made);
  }, [data]);
  return <div class="novelty">{address && data.length > 0 && <img src={address} alt="" />}</div>;
}
