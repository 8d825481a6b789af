import { I18n, t } from '.'

afterEach(() => {
  I18n.locale = 'zh-US'
})

test('of two tables with the same key the later one counts', () => {
  expect([t('chat'), t('service')]).toEqual(['在线聊聊', '服务'])
})

test('a text without English stays Chinese', () => {
  I18n.locale = 'en'
  expect([t('makePhone'), t('MsgManage')]).toEqual(['Virtual phone', '推送通知设置'])
})
