/** Moves the card from its place on the screen into the circle of the bottom bar. Returns the timers, to be cleared. */
export function flyCard(wrapper: HTMLElement): ReturnType<typeof setTimeout>[] {
  const place = (left: number, top: number) => {
    wrapper.style.left = `${left}px`;
    wrapper.style.top = `${top}px`;
  };
  // Read before the class below takes the card out of the page's flow. `minHeight` keeps the other parts in place.
  const card = wrapper.querySelector('.img-card')?.getBoundingClientRect();
  if (wrapper.parentElement) wrapper.parentElement.style.minHeight = `${wrapper.offsetHeight}px`;
  if (card) {
    wrapper.style.transition = 'none';
    wrapper.style.width = `${card.width}px`;
    // The class below moves the card by half its size, and by 3 and -10 pixels. This makes up for it.
    place(card.left + card.width / 2 - 3, card.top + card.height / 2 + 10);
  }
  wrapper.closest('.layout')?.classList.add('start-card-animation');

  const fly = () => {
    wrapper.style.transition = '';
    const circle = wrapper.parentElement?.querySelector('.image-destination')?.getBoundingClientRect();
    wrapper.style.width = '';
    if (circle) place(circle.left + 8, circle.top - 20);
  };
  return [
    // By then the bar has arrived in its place.
    setTimeout(fly, 151),
    setTimeout(() => {
      const emblem = wrapper.querySelector<HTMLElement>('.img-pollit');
      if (emblem) emblem.style.width = '56px';
      wrapper.classList.add('swap-images');
    }, 800),
  ];
}
