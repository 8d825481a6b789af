import { NavigationService } from './NavigationService'
import type { RouteName } from './routes'

const moves: object[] = []
const routes = ['HomeIndex', 'HouseHome', 'HouseHome', 'HouseInfo'].map((name) => ({ name, key: name }))

beforeEach(() => {
  moves.length = 0
  NavigationService.setTopLevelNavigator({
    dispatch: ({ type, payload }) => moves.push({ type, ...payload }),
    getRootState: () => ({ routes, index: 3, key: '', stale: false, type: 'stack', routeNames: [] }),
  })
})

test.each<[RouteName | undefined, object[]]>([
  ['HouseHome', [{ type: 'POP', count: 2 }]],
  ['HouseInfo', []],
  ['HouseMap', []],
  [undefined, [{ type: 'GO_BACK' }]],
])('back to %p', (route, expected) => {
  NavigationService.popToRouter(route)
  expect(moves).toEqual(expected)
})

test('closing no screen does nothing', () => {
  NavigationService.popToN(0)
  expect(moves).toEqual([])
})
