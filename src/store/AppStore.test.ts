import { AppConfig } from '@/config/AppConfig'
import { Storage } from '@/utils/Storage'
import { AppActions } from './AppActions'
import { AppStore } from './AppStore'
import { ButtonTexts } from './ButtonTexts'

const state = () => AppStore.getState()

test('a change inside a record makes a new record, so that connected screens draw again', () => {
  const before = state()
  AppStore.dispatch(AppActions.showTabNav(true))
  AppStore.dispatch(AppActions.showAddress(2))
  expect(state().TopTabReducer.tabTitleData).toEqual({ ...before.TopTabReducer.tabTitleData, showTab: true })
  expect(before.TopTabReducer.tabTitleData.showTab).toBe(false)
  expect(state().EventReducer.moxGroup).toEqual({ showAddress: 2, saveAddress: '' })
  expect(before.EventReducer.moxGroup.showAddress).toBe(1)
  expect(state().LoginReducer).toBe(before.LoginReducer)
})

test('a login can be asked of the storage at once, and clearing it leaves what is stored', async () => {
  const user = { user_id: 7, user_token: 'tok' }
  AppStore.dispatch(AppActions.setUserInfo(user))
  expect(await Storage.load('AppUserInfo')).toEqual(user)
  AppStore.dispatch(AppActions.setUserInfo(null))
  expect(state().LoginReducer.appUserInfo).toBeNull()
  expect(await Storage.load('AppUserInfo')).toEqual(user)
})

test('share links stand on the server’s domain, or on the app’s own without one', () => {
  const links = () => [state().LoginReducer.shareBaseLink, state().LoginReducer.shareActivityLink]
  const own = [`${AppConfig.RELEASE_URL}/api/H5Index/index#/`, `${AppConfig.RELEASE_URL}/api/ActiveH5/activeH5#/`]
  expect(links()).toEqual(own)
  AppStore.dispatch(AppActions.setShareDomainUrl('https://share.example'))
  expect(links()[0]).toBe('https://share.example/api/H5Index/index#/')
  AppStore.dispatch(AppActions.setShareDomainUrl(''))
  expect(links()).toEqual(own)
})

test.each([
  [null, true],
  [{}, true],
  [{ present_platform_id: '2' }, true],
  [{ present_platform_id: 3 }, false],
])('the platform of %p has the open look: %p', (user, open) => {
  AppStore.dispatch(AppActions.setUserInfo(user))
  expect(ButtonTexts.getOpenPlatform()).toBe(open)
})
