import type { RefObject } from 'preact';
import { useEffect } from 'preact/hooks';

/** On a phone the browser's own bars go, where it lets them, as long as the dialog is drawn. */
export function useFullScreen(isWanted: boolean, dialog: RefObject<HTMLDialogElement | null>): void {
  useEffect(() => {
    if (!isWanted || !document.fullscreenEnabled || screen.availWidth > 1024) return;
    const openAnew = () => {
      dialog.current?.close();
      dialog.current?.showModal();
    };
    // What fills the display last lies above all else.
    document.documentElement.requestFullscreen().then(openAnew, () => {});
    return () => void document.exitFullscreen().catch(() => {});
  }, []);
}
