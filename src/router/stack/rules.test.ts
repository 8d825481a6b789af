import { CommonActions, StackRouter, type NavigationAction } from '@react-navigation/native'
import { openedOnce } from './rules'

const options = { routeNames: ['Home', 'Goods', 'Shop'], routeParamList: {}, routeGetIdList: {} }
const original = StackRouter({})
const table = { Home: {}, Goods: { identity: ['id', 'type'] }, Shop: {} }
const router = { ...original, ...openedOnce(table)<NavigationAction>(original as never) }

const returnData = () => {}
const routes = [
  { name: 'Home', params: { initMap: true } },
  { name: 'Goods', params: { id: 1, returnData } },
  { name: 'Shop' },
  { name: 'Goods', params: { id: 2 } },
]

test.each([
  ['the lowest screen of the route', 'Goods', { id: '1', a: 1 }, ['Home', 'Goods'], { id: '1', a: 1, returnData }],
  ['without what tells pages apart', 'Goods', { a: 1 }, ['Home', 'Goods'], { id: 1, a: 1, returnData }],
  ['without parameters', 'Home', undefined, ['Home'], { initMap: true }],
  ['another page', 'Goods', { id: 3 }, ['Home', 'new Goods'], { id: 3 }],
  ['another by what the open one lacks', 'Goods', { id: 1, type: 0 }, ['Home', 'new Goods'], { id: 1, type: 0 }],
  ['an unknown route', 'Nowhere', {}, undefined, undefined],
])('navigate: %s', (_, name, params, names, merged) => {
  const state = original.getRehydratedState({ routes }, options)
  const after = router.getStateForAction(state, CommonActions.navigate(name, params), options)
  const isOld = (key?: string) => state.routes.some((route) => route.key === key)
  expect(after?.routes.map(({ name, key }) => (isOld(key) ? name : `new ${name}`))).toEqual(names)
  expect(after?.routes.at(-1)?.params).toEqual(merged)
})
