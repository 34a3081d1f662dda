/** Moves the card from where it lies on the screen into the circle of the bottom bar. Gives its timers. */
export function flyCard(wrapper: HTMLElement): ReturnType<typeof setTimeout>[] {
  const place = (left: number, top: number) => {
    wrapper.style.left = `${left}px`;
    wrapper.style.top = `${top}px`;
  };
  // Read before the class takes the card out of the page, whose other parts stay where they are.
  const card = wrapper.querySelector('.img-card')?.getBoundingClientRect();
  if (wrapper.parentElement) wrapper.parentElement.style.minHeight = `${wrapper.offsetHeight}px`;
  if (card) {
    wrapper.style.transition = 'none';
    wrapper.style.width = `${card.width}px`;
    // From now on its middle lies where the wrapper begins, moved a little.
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
    // By now the bar stands in its place.
    setTimeout(fly, 151),
    setTimeout(() => {
      const emblem = wrapper.querySelector<HTMLElement>('.img-pollit');
      if (emblem) emblem.style.width = '56px';
      wrapper.classList.add('swap-images');
    }, 800),
  ];
}
