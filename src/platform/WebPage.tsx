import { WebView } from 'react-native-webview';

export interface WebPageProps {
  uri: string;
  /** Whether the page may go to an address. */
  allows: (url: string) => boolean;
  backgroundColor?: string;
  testID?: string;
}

/** A page of the web inside one of the app. It fills the room that it gets. */
export const WebPage = ({ uri, allows, backgroundColor, testID }: WebPageProps) => (
  <WebView
    testID={testID}
    source={{ uri }}
    javaScriptEnabled
    originWhitelist={['*']}
    // iPhones also ask about the frames inside the page, which are none of its links.
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || allows(url)}
    // Android crashes on some phones while it moves a page that is fully opaque.
    style={{ backgroundColor, opacity: 0.99 }}
  />
);
