import { useEffect, useState } from 'preact/hooks';

/** Browsers tell every kind of picture by its first bytes, except drawings, which are text. */
const kindOf = (data: Uint8Array) => (data[0] === '<'.charCodeAt(0) ? 'image/svg+xml' : '');

/** An address under which the page finds a picture that came as bytes; empty when there are none. */
export function usePictureAddress(data: Uint8Array): string {
  const [address, setAddress] = useState('');
  useEffect(() => {
    if (!data.length) return;
    const made = URL.createObjectURL(new Blob([new Uint8Array(data)], { type: kindOf(data) }));
    setAddress(made);
    return () => {
      URL.revokeObjectURL(made);
      setAddress('');
    };
  }, [data]);
  return address;
}
