/** Moves the card from where it is on the screen into the circle of the bottom bar. Gives its timers. */
export function flyCard(wrapper: HTMLElement): ReturnType<typeof setTimeout>[] {
  const place = (target: Element | null | undefined, right: number, down: number) => {
    const position = target?.getBoundingClientRect();
    if (!position) return;
    wrapper.style.left = `${position.left + right}px`;
    wrapper.style.top = `${position.top + down}px`;
  };
  // Read before the class takes the card out of the page, whose other parts stay where they are.
  place(wrapper.querySelector('.img-card'), 8, 0);
  if (wrapper.parentElement) wrapper.parentElement.style.minHeight = `${wrapper.offsetHeight}px`;
  wrapper.closest('.layout')?.classList.add('start-card-animation');

  return [
    // By now the bar stands in its place.
    setTimeout(() => place(wrapper.parentElement?.querySelector('.image-destination'), 8, -20), 151),
    setTimeout(() => {
      const emblem = wrapper.querySelector<HTMLElement>('.img-pollit');
      if (emblem) emblem.style.width = '56px';
      wrapper.classList.add('swap-images');
    }, 800),
  ];
}
