import { WebView } from 'react-native-webview'
import type { HtmlViewProps } from './types'

export const HtmlView = ({ html, height, onMessage }: HtmlViewProps) => (
  <WebView
    source={{ html }}
    style={{ height }}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    originWhitelist={['http://*', 'https://*', 'about:*', 'data:*']} // the phone opens all others, as "tel:"
    setSupportMultipleWindows={false}
    setBuiltInZoomControls={false}
    scrollEnabled={false}
    showsVerticalScrollIndicator={false}
    showsHorizontalScrollIndicator={false}
    scalesPageToFit={false}
    textZoom={100}
    mixedContentMode="always"
    mediaPlaybackRequiresUserAction
    allowsInlineMediaPlayback
  />
)
