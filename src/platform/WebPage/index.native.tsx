import { WebView } from 'react-native-webview'
import { isWebAddress, type WebPageProps } from './types'

export const WebPage = ({ url }: WebPageProps) => (
  <WebView
    source={{ uri: url }}
    originWhitelist={['*']} // what is not listed here goes to the phone, even without a tap
    onShouldStartLoadWithRequest={(request) => isWebAddress(request.url) || request.url.startsWith('about:')}
    setSupportMultipleWindows={false}
    allowsInlineMediaPlayback
  />
)
