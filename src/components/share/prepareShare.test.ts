/*
 * Checks the link and the words that prepareShare builds, with the store filled and the transport
 * replaced, so no request leaves the machine.
 */
import { setTransport } from '@/api/client/operation'
import { settings } from '@/config/settings'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { prepareShare, type ShareRecord } from './prepareShare'

const PAGES = 'https://s.test/api/H5Index/index#/'
const ACTIVITIES = 'https://s.test/api/ActiveH5/activeH5#/'
/**
 * The & in the name 'A&B' must arrive encoded as %26, or it would end the field.
 */
const PLATFORM = 'platform_name=A%26B&platformid=3'
const JOB = { jump_id: 4, module_type: 15 } as const

/**
 * One answer serves all requests, so its data holds the fields of each; `code` refuses or grants
 * them together. The given record is spread last and replaces the defaults.
 */
function prepare(record: Partial<ShareRecord>, code = 200) {
  const data = { keywords: '关键词', log_id: 7, share_log_id: 8 }
  setTransport({ system: 'ios', request: jest.fn().mockResolvedValue({ code, data }) })
  AppStore.dispatch(AppActions.setUserInfo({ present_platform_id: 3 }))
  AppStore.dispatch(AppActions.saveCurPlatformName('A&B'))
  AppStore.dispatch(AppActions.setShareDomainUrl('https://s.test'))
  return prepareShare({ title: '标题', des: '自己的', linkUrl: 'Page', share_module: 13, ...record })
}

// A share link id of '0' is dropped, while 5 is kept. A path with its own log_id gets no second
// one, and a path with a query is continued with & instead of ?. Module 12 with `noProcessDes`
// counts as no module, so its path gets no base.
test.each<[Partial<ShareRecord>, string]>([
  [{ share_link_id: '0' }, `${PAGES}Page?log_id=7&${PLATFORM}`],
  [{ linkUrl: 'Page?id=1', share_link_id: 5 }, `${PAGES}Page?id=1&log_id=7&share_link_id=5&${PLATFORM}`],
  [{ linkUrl: 'Page?log_id=2' }, `${PAGES}Page?log_id=2&${PLATFORM}`],
  [{ linkUrl: 'Page?pic=http://a' }, `${PAGES}Page?pic=http://a&log_id=7&${PLATFORM}`],
  [{ linkUrl: 'https://a.test/' }, `https://a.test/?log_id=7&${PLATFORM}`],
  [{ share_module: 19 }, `${ACTIVITIES}Page?log_id=7&${PLATFORM}`],
  [{ useActivityLink: true }, `${ACTIVITIES}Page?log_id=7&${PLATFORM}`],
  [{ share_module: 12, noProcessDes: true }, `Page?log_id=7&${PLATFORM}`],
  [{ tokenParameter: JOB }, `${PAGES}Page?log_id=7&${PLATFORM}&share_log_id=8`],
])('the link of %j', async (record, link) => expect((await prepare(record)).linkUrl).toBe(link))

// The first title has 15 characters and is cut after 14.
test.each<[Partial<ShareRecord>, string, string]>([
  [{ title: '一二三四五六七八九十一二三四五' }, '一二三四五六七八九十一二三四···【Ovani圈儿】 A&B', '关键词'],
  [{ share_module: 6 }, '标题', '关键词'],
  [{ share_module: 0 }, '标题', '自己的'],
  [{ share_module: 3, noProcessTitle: true }, '标题', '关键词'],
  [{ share_module: 4, noProcessTitle: true, noProcessDes: true }, '标题【本地资讯】 A&B', '关键词'],
  [{ share_module: 12, noProcessDes: true }, '标题【求职招聘】 A&B', '自己的'],
])('the words of %j', async (record, title, des) => expect(await prepare(record)).toMatchObject({ title, des }))

// The refused answer still carries data, which must not reach the link: no log_id and no
// share_log_id appear.
test('a share goes on without what the server refuses', async () => {
  expect(await prepare({ imgPath: '', tokenParameter: JOB }, 500)).toMatchObject({
    des: '自己的',
    imgPath: settings.sharePicture,
    linkUrl: `${PAGES}Page?${PLATFORM}`,
  })
})
