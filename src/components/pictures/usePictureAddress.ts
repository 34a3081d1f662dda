import { useEffect, useState } from 'preact/hooks';

/** Browsers recognise every kind of picture by its first bytes, except SVG, which is text. */
const kindOf = (data: Uint8Array) => (data[0] === '<'.charCodeAt(0) ? 'image/svg+xml' : '');

/** The address of a picture that is given as bytes; empty when there are none. */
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
