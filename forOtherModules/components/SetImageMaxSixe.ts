/** Pins the first picture in an element to the size that it has on a product card. */
export function SetImageMaxSixe(ItemId: string): void {
  const picture = document.getElementById(ItemId)?.querySelector('img');
  if (picture) picture.style.cssText = 'height: 144px; width: 144px';
}
