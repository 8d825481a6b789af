import { CommonActions, StackActions, StackRouter, type NavigationAction } from '@react-navigation/native'
import { written } from '../kept'
import { openedOnce } from './rules'

const options = { routeNames: ['Home', 'Goods', 'Shop', 'Orders'], routeParamList: {}, routeGetIdList: {} }
const original = StackRouter({})
const table = { Home: {}, Goods: { identity: ['goods_id', 'type'] }, Shop: {}, Orders: { identity: ['type'] } }
const router = { ...original, ...openedOnce(table)<NavigationAction>(original as never) }

const returnData = () => {}
const routes = [
  { name: 'Home', params: { initMap: true } },
  { name: 'Orders', params: { type: 1, returnData } },
  { name: 'Goods', params: { goods_id: 1 } },
  { name: 'Shop' },
  { name: 'Goods', params: { goods_id: 2, returnData } },
]
const all = routes.map(({ name }) => name)
const { navigate } = CommonActions
const { push } = StackActions

test.each([
  ['back to the lowest screen of the route', navigate('Home'), ['Home'], { initMap: true }],
  ['the same list', navigate('Orders', { type: '1', a: 1 }), ['Home', 'Orders'], { type: '1', a: 1, returnData }],
  ['another list in its place', navigate('Orders', { type: 2 }), ['Home', 'new Orders'], { type: 2 }],
  ['without what tells lists apart', navigate('Orders', { a: 1 }), ['Home', 'Orders'], { type: 1, a: 1, returnData }],
  ['without a thing', navigate('Goods', { a: 1 }), [...all, 'new Goods'], { a: 1 }],
  ['a thing above what led to it', navigate('Goods', { goods_id: 1 }), [...all, 'new Goods'], { goods_id: 1 }],
  ['another of its kind', navigate('Goods', { goods_id: 2, type: 0 }), [...all, 'new Goods'], { goods_id: 2, type: 0 }],
  ['what hands back, above who asks', navigate('Orders', { returnData }), [...all, 'new Orders'], { returnData }],
  ['pressed twice', navigate('Goods', { goods_id: '2' }), all, { goods_id: '2', returnData }],
  ['pushed twice', push('Goods', { goods_id: 2 }), all, { goods_id: 2, returnData }],
  ['pushed', push('Orders', { type: 1 }), [...all, 'new Orders'], { type: 1 }],
  ['an unknown route', navigate('constructor', {}), undefined, undefined],
])('%s', (_, action, names, params) => {
  const state = original.getRehydratedState({ routes }, options)
  const after = router.getStateForAction(state, action, options)
  const isOld = (key?: string) => state.routes.some((route) => route.key === key)
  expect(after?.routes.map(({ name, key }) => (isOld(key) ? name : `new ${name}`))).toEqual(names)
  expect(after?.routes.at(-1)?.params).toEqual(params)
})

test.each([push('Shop'), push('Goods'), push('Orders', { type: 2 }), navigate('Goods')])(
  'pressed twice, %j opens one screen',
  (action) => {
    const press = (state: ReturnType<typeof original.getRehydratedState>) =>
      router.getStateForAction(state, action, options) as typeof state
    const once = press(original.getRehydratedState({ routes }, options))
    expect([once.routes.length, press(once).routes.length]).toEqual([all.length + 1, all.length + 1])
  },
)

test.each([
  [navigate('Orders'), [...all, 'Orders']],
  [navigate('Shop'), all.slice(0, 4)],
  [navigate('Shop', { shop_id: 3 }), [...all, 'Shop']],
  [navigate('Home'), ['Home']],
])('while a shop is kept, %j closes it only on the way home', (action, names) => {
  const state = original.getRehydratedState({ routes }, options)
  written.add(state.routes[3])
  expect(router.getStateForAction(state, action, options)?.routes.map(({ name }) => name)).toEqual(names)
})
