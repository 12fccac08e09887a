import type { WebPageProps } from './WebPage';

export type { WebPageProps } from './WebPage';

/** The browser itself keeps the page in its frame; links open beside it. */
export const WebPage = ({ uri, backgroundColor, testID }: WebPageProps) => (
  <iframe
    title={uri}
    data-testid={testID}
    src={uri}
    sandbox="allow-scripts allow-same-origin allow-popups"
    style={{ width: '100%', height: '100%', border: 0, backgroundColor }}
  />
);
