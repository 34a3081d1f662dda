/**
 * An iPhone lays its keyboard over the page, and so over the buttons at its foot. While somebody types, the page is only
 * as high as what they see of it.
 */
export function watchKeyboard(): void {
  const seen = window.visualViewport;
  const { style } = document.documentElement;
  seen?.addEventListener('resize', () => {
    // Two fingers have enlarged the page.
    if (seen.scale !== 1) return;
    const field = document.querySelector(':is(input, textarea):focus');
    if (!field) return void style.removeProperty('--viewport-height');
    style.setProperty('--viewport-height', `${seen.height}px`);
    // The phone has moved the whole page up, to show the field.
    scrollTo(0, 0);
    field.scrollIntoView({ block: 'nearest' });
  });
}
