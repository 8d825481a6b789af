import { act, render } from '@testing-library/react-native'
import { Component } from 'react'
import type { VideoProps } from '@/platform/Video/types'
import { PlayerView } from './PlayerView'

const begun: { props: VideoProps; second: number }[] = []
class MockVideo extends Component<VideoProps> {
  componentDidMount() {
    begun.push({ props: this.props, second: Math.floor(Date.now() / 1000) })
  }
  render() {
    return null
  }
}
jest.mock('@/platform/Video', () => ({
  get Video() {
    return MockVideo
  },
}))

test('a show that is slow to begin gets ever more time, and one that has played is soon asked for again', () => {
  jest.useFakeTimers({ now: 0 })
  const pass = (seconds: number) => {
    for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000))
  }
  render(<PlayerView uri="show" onPrepared={jest.fn()} />)
  pass(30)
  act(() => begun.at(-1)?.props.onProgress(1))
  pass(10)
  expect(begun.map(({ second }) => second)).toEqual([0, 9, 26, 39])
})
