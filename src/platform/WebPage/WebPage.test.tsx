/*
 * Renders the page with a mocked web view that catches its props, then fires the load and message
 * events by hand to see which addresses get the greeting and which are heard.
 */
import { render } from '@testing-library/react-native'
import type { RefObject } from 'react'
import type { WebViewProps } from 'react-native-webview'
import { WebPage } from '.'

interface Shown extends Required<WebViewProps> {
  ref: RefObject<object>
}
/**
 * Jest lifts the mock above the imports and lets its factory use this variable only because the
 * name begins with `mock`.
 */
let mockShown: Shown
jest.mock('react-native-webview', () => ({
  WebView(props: Shown) {
    mockShown = props
    return null
  },
}))

const base = 'https://ovani.test/api/ActiveH5/activeH5#/'

test.each([
  { url: `${base}LuckyBag?log_id=1`, isGreeted: true, isHeard: true },
  { url: 'https://ovani.test', isGreeted: false, isHeard: true }, // as Android names whoever posts
  { url: base.replace('.test', '.test.elsewhere.test'), isGreeted: false, isHeard: false },
  { url: base.replace('.test', '.test@elsewhere.test'), isGreeted: false, isHeard: false },
  { url: 'null', isGreeted: false, isHeard: false }, // a frame within the page
])('$url gets the login: $isGreeted, is heard: $isHeard', ({ url, isGreeted, isHeard }) => {
  const [postMessage, hear] = [jest.fn(), jest.fn()]
  render(<WebPage url={base} partner={{ base, greeting: { token: 'T' }, hear, onLoad() {}, onFail() {} }} />)
  // The mocked view mounts nothing, so the ref is filled by hand; left null, it would skip the
  // greeting in each case.
  mockShown.ref.current = { postMessage }
  mockShown.onLoad({ nativeEvent: { url } } as never)
  mockShown.onMessage({ nativeEvent: { url, data: '{}' } } as never)
  // The plus turns the expected booleans into counts of calls: true is 1, false is 0.
  expect([postMessage, hear].map(({ mock }) => mock.calls.length)).toEqual([+isGreeted, +isHeard])
})
