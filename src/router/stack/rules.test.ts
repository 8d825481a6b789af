import { CommonActions, StackRouter, type NavigationAction } from '@react-navigation/native'
import { openedOnce } from './rules'

const options = { routeNames: ['Home', 'Goods', 'Shop'], routeParamList: {}, routeGetIdList: {} }
const original = StackRouter({})
const router = { ...original, ...openedOnce<NavigationAction>(original as never) }

const returnData = () => {}
const routes = [
  { name: 'Home', params: { initMap: true } },
  { name: 'Goods', params: { id: 1, returnData } },
  { name: 'Shop' },
  { name: 'Goods', params: { id: 2 } },
]

test.each([
  ['the lowest screen of the route', 'Goods', { id: 3 }, ['Home', 'Goods'], { id: 3, returnData }],
  ['without parameters', 'Home', undefined, ['Home'], { initMap: true }],
  ['an unknown route', 'Nowhere', {}, undefined, undefined],
])('navigate: %s', (_, name, params, names, merged) => {
  const state = original.getRehydratedState({ routes }, options)
  const after = router.getStateForAction(state, CommonActions.navigate(name, params), options)
  expect(after?.routes.map((route) => route.name)).toEqual(names)
  expect(after?.routes.at(-1)?.params).toEqual(merged)
})
