/*
 * Tests the update check from the event that starts it to the stored status and the event that
 * ends the prompt, and separately how a test build's answer becomes a release.
 */
import { act, render } from '@testing-library/react-native'
import { CommonApi } from '@/api/CommonApi'
import { AppConfig } from '@/config/AppConfig'
import { DeviceInfo } from '@/platform/DeviceInfo'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent, onEvent } from '@/utils/AppEvents'
import { newestRelease } from './releases'
import { UpdateChecker } from './UpdateChecker'

// Jest hoists these mocks above the imports, so the modules under test already see Android when
// they load.
jest.mock('@/platform/system', () => ({ ...jest.requireActual('@/platform/system'), system: 'android' }))
jest.mock('@/platform/push', () => ({ push: { initUm() {} } }))
afterEach(() => jest.restoreAllMocks())

// The installed version is 2.0.0. Against 1.9 nothing is offered, so a check of kind 1 ends at
// once; kind 2 never announces an end. Code 2000 gives no release, so the check stops before it
// stores or ends anything.
test.each([
  ['1', 200, '1.9', 1, false],
  ['2', 200, '2.0', 0, true],
  ['1', 2000, '1.9', 0, undefined],
] as const)('check "%s", answered %i with %s, ends the prompt %i times', async (kind, code, version, ends, isOut) => {
  jest.useFakeTimers()
  jest.spyOn(DeviceInfo, 'getVersion').mockReturnValue('2.0.0')
  jest.spyOn(CommonApi, 'getAppVersion').mockResolvedValue({ code, data: { android_update_version: version } } as never)
  const ended = jest.fn()
  const stop = onEvent(AppEvents.END_OF_UPDATE_PROMPT, ended)
  await render(<UpdateChecker />)
  emitEvent(AppEvents.UPDATE_APP_EVENT, kind)
  // Passes the checker's delay of one second and lets its promises settle.
  await act(() => jest.advanceTimersByTimeAsync(1000))
  stop()
  expect(ended).toHaveBeenCalledTimes(ends)
  if (code === 200) expect(AppStore.getState().LoginReducer.appUploadStoreStatus).toBe(isOut)
})

test("a test build's marker forces the update, and isn't shown", async () => {
  // Together with the mocked Android this leads `newestRelease` to the test build's answer.
  jest.replaceProperty(AppConfig, 'IS_RELEASE', false)
  const data = { buildVersion: '3', buildUpdateDescription: 'vqx新首页vqx', downloadURL: 'a.apk' }
  jest.spyOn(CommonApi, 'PGY_Check').mockResolvedValue({ data } as never)
  expect(await newestRelease()).toMatchObject({ isForced: true, content: '新首页', url64: 'a.apk' })
})
