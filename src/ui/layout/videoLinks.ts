/** Where the player of a video may go: to itself. Links to other pages open outside the app. */
export function videoLinks(embedAddress: string, openOutside: (url: string) => void) {
  return (url: string): boolean => {
    if (url === 'about:blank' || url.startsWith(embedAddress)) return true;
    if (/^https?:\/\//i.test(url)) openOutside(url);
    return false;
  };
}
