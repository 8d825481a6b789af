/*
 * Shows a page in the system's web view and, given a partner, exchanges messages with it. A loaded
 * page is greeted by the beginning of its address, while a message is heard by its origin.
 */
import { useRef } from 'react'
import { WebView } from 'react-native-webview'
import { isWebAddress, originOf, type WebPageProps } from './types'

export function WebPage({ url, partner }: WebPageProps) {
  const page = useRef<WebView>(null)
  return (
    <WebView
      ref={page}
      source={{ uri: url }}
      originWhitelist={['*']} // what is not listed here goes to the phone, even without a tap
      onShouldStartLoadWithRequest={(request) => isWebAddress(request.url) || request.url.startsWith('about:')}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      {...(partner && {
        textZoom: 100,
        onLoad({ nativeEvent }) {
          const { base, greeting } = partner
          if (greeting && nativeEvent.url.startsWith(base)) page.current?.postMessage(JSON.stringify(greeting))
          partner.onLoad()
        },
        onError: partner.onFail,
        onHttpError: partner.onFail,
        // Android names the origin alone.
        onMessage({ nativeEvent }) {
          if (originOf(nativeEvent.url) === originOf(partner.base)) partner.hear(nativeEvent.data)
        },
      })}
    />
  )
}
