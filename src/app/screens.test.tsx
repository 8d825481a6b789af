import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useLayoutEffect, type ComponentType } from 'react'
import { HomeApi } from '@/api/HomeApi'
import { confirm } from '@/components/dialogs/confirm'
import { Text } from '@/components/basics/Text'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { usePublishButton } from '@/hooks/usePublishButton'
import { useScreen } from '@/hooks/useScreen'
import { useWish } from '@/hooks/useWish'
import { NavigationService } from '@/router/NavigationService'
import { createStack } from '@/router/stack'
import { openedOnce } from '@/router/stack/rules'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import Root from './Root'
import { ScreenFrame } from './ScreenFrame'

jest.mock('./App', () => ({ App: () => null }))

// What can go wrong in time, between a screen, the stack and a server whose answers wait until the test sends them.

const out: ((body?: object) => void)[] = []
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
async function answer(body?: object) {
  out.shift()!(body)
  await pass(10)
}
async function press(text: string) {
  fireEvent.press(screen.getByText(text))
  await pass(10)
}
const ask = (id = 1) => HomeApi.getAboutUsInfo<{ title: string }>({ id })
const isMarked = () => screen.UNSAFE_queryAllByProps({ size: 'large' }).length > 0

const Stack = createStack()
const rules = openedOnce({ HomeIndex: {}, Feedback: {}, AboutUs: {}, HomeLogin: {} })
const Other = () => null
let names: string[] = []

/** Opens the screen as "Feedback" above the home screen; "AboutUs" can cover it. */
async function open(Screen: ComponentType<{ tab?: number }>) {
  function App() {
    const navigator = useNavigationContainerRef()
    useLayoutEffect(() => NavigationService.setTopLevelNavigator(navigator), [navigator])
    return (
      <NavigationContainer ref={navigator} onStateChange={(state) => (names = state!.routes.map(({ name }) => name))}>
        <Stack.Navigator
          UNSTABLE_router={rules}
          screenLayout={({ route, children }) => <ScreenFrame id={route.key}>{children}</ScreenFrame>}
        >
          <Stack.Screen name="HomeIndex" component={Other} />
          <Stack.Screen name="Feedback">{({ route }) => <Screen {...route.params} />}</Stack.Screen>
          <Stack.Screen name="AboutUs" component={Other} />
          <Stack.Screen name="HomeLogin" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    )
  }
  render(<App />, { wrapper: Root })
  await pass(10)
  act(() => NavigationService.navigate('Feedback'))
  await pass(10)
}
const cover = () => act(() => NavigationService.navigate('AboutUs'))
const back = () => act(() => NavigationService.goBack())

beforeEach(() => {
  jest.useFakeTimers()
  out.length = 0
  AppStore.dispatch(AppActions.setReadStorageStatus(false))
  AppStore.dispatch(AppActions.setLoginErrCount(0))
  globalThis.fetch = () =>
    new Promise((resolve, reject) =>
      out.push((body) =>
        body
          ? resolve({ status: 200, headers: new Headers(), text: async () => JSON.stringify(body) } as Response)
          : reject(new Error()),
      ),
    )
})

const ended = jest.fn()
function Order() {
  const act = useAction()
  const { close } = useScreen()
  const remove = async () => (await confirm('删除吗？').finally(ended)) && ask()
  return <Text onPress={() => act(remove, close)}>删除</Text>
}

test('a deed runs once, is marked only while the server takes long, and closes its own screen', async () => {
  await open(Order)
  const button = screen.getByText('删除')
  fireEvent.press(button)
  fireEvent.press(button)
  await pass(5000)
  expect([screen.getAllByText('删除吗？', { includeHiddenElements: true }).length, isMarked()]).toEqual([1, false])
  await press('是')
  fireEvent.press(button)
  expect([out.length, isMarked()]).toEqual([1, false])
  await pass(500)
  expect(isMarked()).toBe(true)
  cover()
  await answer({ code: 200 })
  expect([names, isMarked()]).toEqual([['HomeIndex', 'AboutUs'], false])
})

test.each([
  [{ code: 500, msg: '订单已发货' }, '订单已发货'],
  [undefined, '网络不给力请稍后再试'],
  [{ code: 2000, msg: { name: ['必填'] } }, '网络不给力请稍后再试'],
  [{ no: 'code' }, '网络不给力请稍后再试'],
  [{ code: 1300, msg: '请完善资料' }, undefined],
])('the answer %j tells %p and frees the button', async (body, told) => {
  const navigate = jest.spyOn(NavigationService, 'navigate')
  await open(Order)
  navigate.mockImplementationOnce(() => {})
  await press('删除')
  await press('是')
  await answer(body)
  navigate.mockRestore()
  expect(screen.queryByText(/订单|网络|资料/)?.props.children).toBe(told)
  await press('删除')
  await press('否')
  expect(out).toEqual([])
})

test('a question shows only over its own screen, and ends with it', async () => {
  await open(Order)
  ended.mockClear()
  await press('删除')
  cover()
  expect(screen.queryByText('删除吗？')).toBeNull()
  back()
  screen.getByText('删除吗？')
  back()
  await pass(10)
  expect([ended.mock.calls.length, out.length, screen.queryByText('删除吗？')]).toEqual([1, 0, null])
})

test('a record is loaded again on return, shows meanwhile, and takes no answer older than its last change', async () => {
  let nth = 0
  await open(function Detail() {
    const { data, patch } = useLoad(() => ask(++nth), [], { onReturn: true })
    return <Text onPress={() => patch({ title: '已改' })}>{data.title}</Text>
  })
  await answer({ code: 200, data: { title: '旧' } })
  for (const move of [cover, back, cover, back]) move()
  await press('旧')
  screen.getByText('已改')
  await answer({ code: 200, data: { title: '旧' } })
  out.reverse()
  await answer({ code: 200, data: { title: '新' } })
  await answer({ code: 200, data: { title: '迟到' } })
  screen.getByText('新')
})

test('a login that runs out covers a page in use, which then loads what it lacks', async () => {
  await open(function Form() {
    const { state, reload } = useLoad(() => ask(), [])
    return <Text onPress={reload}>{state}</Text>
  })
  await answer()
  await press('failed')
  await answer({ code: 5002 })
  expect(names).toEqual(['HomeIndex', 'Feedback', 'HomeLogin'])
  act(() => {
    AppStore.dispatch(AppActions.setLoginErrCount(0))
    emitEvent(AppEvents.USER_LOGIN_SUCCESS)
  })
  back()
  await answer({ code: 200 })
  screen.getByText('ready')
})

test('a login that has run out on return covers a record that is here, and whoever leaves it is back there', async () => {
  await open(function Detail() {
    useLoad(() => ask(), [], { onReturn: true })
    return null
  })
  await answer({ code: 200 })
  for (const move of [cover, back]) move()
  await answer({ code: 5002 })
  expect(names).toEqual(['HomeIndex', 'Feedback', 'HomeLogin'])
  back()
  await pass(10)
  expect([out, names]).toEqual([[], ['HomeIndex', 'Feedback']])
})

test('a login that runs out as a list begins anew covers the list, and whoever leaves it is back there', async () => {
  await open(function Rows() {
    const { state, restart } = usePagedList((page, limit) => HomeApi.getIndexJobList<object[]>({ page, limit }), [])
    return <Text onPress={restart}>{state}</Text>
  })
  await answer({ code: 200, list: [1], count: 1 })
  await press('ready')
  await answer({ code: 5002 })
  expect(names).toEqual(['HomeIndex', 'Feedback', 'HomeLogin'])
  back()
  await pass(10)
  expect([out, names]).toEqual([[], ['HomeIndex', 'Feedback']])
  await press('failed')
  await answer({ code: 5002 })
  expect(names).toEqual(['HomeIndex', 'Feedback', 'HomeLogin'])
})

test('a refusal closes the covered screen that asked, also when it asked upon an answer', async () => {
  await open(function Detail() {
    useLoad(() => ask().then(() => ask(2)), [])
    return null
  })
  cover()
  await answer({ code: 200 })
  await answer({ code: 2002, msg: '已下架' })
  expect(names).toEqual(['HomeIndex', 'AboutUs'])
})

test('only the screen on top hears the publish button, and no press is kept for later', async () => {
  const heard = jest.fn()
  await open(function Market() {
    usePublishButton(heard)
    return null
  })
  const publish = () => act(() => emitEvent(AppEvents.CLICK_PUBLIC_BUTTON, 'AboutUs'))
  cover()
  publish()
  back()
  expect(heard).not.toHaveBeenCalled()
  publish()
  expect(heard).toHaveBeenCalledTimes(1)
})

test('an open screen heeds each wish once, and other calls bring none back', async () => {
  const heeded: object[] = []
  await open(function Market({ tab }: { tab?: number }) {
    useWish({ tab }, (wish) => heeded.push(wish))
    return null
  })
  for (const params of [{ tab: 2 }, { type: 1 }, { tab: 2 }, { type: 2 }]) {
    cover()
    act(() => NavigationService.open('Feedback', params))
    await pass(10)
  }
  expect(heeded).toEqual([{ tab: 2 }, { tab: 2 }])
})
