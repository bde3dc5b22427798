import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import type { WebPageProps } from '../contracts';

export const WebPage = ({ source, label, onMessage, onOpenWindow, style }: WebPageProps) => (
  <WebView
    source={source}
    accessibilityLabel={label}
    allowsFullscreenVideo
    allowsInlineMediaPlayback
    automaticallyAdjustContentInsets={false}
    scalesPageToFit={false}
    onMessage={onMessage && ((event: WebViewMessageEvent) => onMessage(event.nativeEvent.data))}
    onOpenWindow={
      onOpenWindow &&
      (({ nativeEvent }: { nativeEvent: { targetUrl: string } }) => onOpenWindow(nativeEvent.targetUrl))
    }
    containerStyle={style}
  />
);
