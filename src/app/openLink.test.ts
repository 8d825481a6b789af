import { CommonApi } from '@/api/CommonApi'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { Storage } from '@/utils/Storage'
import { finishInvitation, followLinks, openLink } from './openLink'

jest.mock('@/platform/push', () => ({ push: { onTap() {}, getMsgInfo() {} } }))

test('a guest’s invitation waits for a login, until the server has answered; then its page opens again', async () => {
  const open = jest.spyOn(NavigationService, 'open')
  const bind = jest.spyOn(CommonApi, 'bindRelationShip')
  openLink('#/Home?log_id=7')
  await followLinks()
  expect(await Storage.load('InvitationData')).toEqual({ log_id: '7' })
  expect(bind).not.toHaveBeenCalled()

  AppStore.dispatch(AppActions.setUserInfo({ user_id: 1, is_new_user: 1 }))
  bind.mockResolvedValueOnce(undefined as never).mockResolvedValue({ code: 200, msg: '', data: null } as never)
  for (let logins = 0; logins < 3; logins++) await finishInvitation()
  expect(bind.mock.calls).toEqual(Array(2).fill([{ log_id: '7', user_id: 1, is_new_user: 1 }]))
  expect(open.mock.calls).toEqual(Array(2).fill(['HomeIndex', { log_id: '7' }]))
})
