import favicon from '../../theme/pictures/favicon.png';

/** Shows the app's icon on the browser's tab. */
export function showFavicon(): void {
  const link = document.querySelector<HTMLLinkElement>('link[rel="icon"]') ?? document.createElement('link');
  link.rel = 'icon';
  link.href = favicon;
  document.head.append(link);
}
