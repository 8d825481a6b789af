import { WebView } from 'react-native-webview'
import type { HtmlViewProps } from './types'

export const HtmlView = ({ html, height, onMessage }: HtmlViewProps) => (
  <WebView
    source={{ html }}
    style={{ height, backgroundColor: 'transparent' }}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    originWhitelist={['*']} // what is not listed here goes to the phone, as "tel:", even without a tap
    onShouldStartLoadWithRequest={({ url }) => /^(https?|about):/i.test(url)}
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
