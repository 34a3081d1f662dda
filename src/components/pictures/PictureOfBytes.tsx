import { useEffect, useState } from 'preact/hooks';

/** Browsers tell every kind of picture by its first bytes, except drawings, which are text. */
const kindOf = (data: Uint8Array) => (data[0] === '<'.charCodeAt(0) ? 'image/svg+xml' : '');

/** A picture that the phone has as bytes, so that it shows without a connection too. */
export function PictureOfBytes({ data }: { data: Uint8Array }) {
  const [address, setAddress] = useState('');
  useEffect(() => {
    if (!data.length) return;
    const made = URL.createObjectURL(new Blob([new Uint8Array(data)], { type: kindOf(data) }));
    setAddress(made);
    return () => URL.revokeObjectURL(made);
  }, [data]);
  return address && data.length > 0 ? <img src={address} alt="" /> : null;
}
