import { LiveEnding } from '@/utils/numberings'
import { anchor, audienceOf, COMES, playAddressOf, viewer } from './sides'

test.each([
  ['runs on', 0, false, false],
  ['is over', LiveEnding.over, true, true],
  ['was closed by the platform', LiveEnding.byPlatform, true, true],
  ['was reported too often', LiveEnding.reported, true, true],
  ['has come to its booked end', LiveEnding.timeIsUp, true, false],
  ['will soon come to it', LiveEnding.isNear, false, false],
])('a show that %s ends the rooms that it should', (_, code, endsAnchor, endsViewer) => {
  expect([anchor, viewer].map(({ endings }) => endings.has(code))).toEqual([endsAnchor, endsViewer])
})

test('only the anchor reads who comes', () => {
  const messages = [
    { fromNick: '小满', tip: COMES },
    { fromNick: '小满', text: '有葱吗' },
  ]
  expect(anchor.shown(messages).map(({ text }) => text)).toEqual(['小满进入直播间', '有葱吗'])
  expect(viewer.shown(messages).map(({ text }) => text)).toEqual(['有葱吗'])
})

test.each([
  [{ random_watch_num: '120', live_person_multiple: '1.5' }, 125],
  [{ random_watch_num: 50 }, 50],
  [{}, 0],
])('%j and three in the chat make an audience of %i', (live, count) => {
  expect(audienceOf(live, 3)).toBe(count)
})

test.each([
  ['rtmp://live.example/rtmp/7', 'http://live.example/rtmp/7.m3u8'],
  ['https://live.example/7', 'https://live.example/7.m3u8'],
  ['', ''],
])('"%s" is played at "%s"', (play_url, address) => {
  expect(playAddressOf({ play_url })).toBe(address)
})
