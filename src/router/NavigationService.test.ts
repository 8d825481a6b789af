import { NavigationService } from './NavigationService'

const moves: object[] = []
const routes = ['HomeIndex', 'Shop', 'Shop', 'Goods'].map((name) => ({ name, key: name }))

beforeEach(() => {
  moves.length = 0
  NavigationService.setTopLevelNavigator({
    dispatch: ({ type, payload }) => moves.push({ type, ...payload }),
    getRootState: () => ({ routes, index: 3, key: '', stale: false, type: 'stack', routeNames: [] }),
  })
})

test.each([
  ['Shop', [{ type: 'POP', count: 2 }]],
  ['Goods', []],
  ['Nowhere', []],
  [undefined, [{ type: 'GO_BACK' }]],
])('back to %p', (route, expected) => {
  NavigationService.popToRouter(route)
  expect(moves).toEqual(expected)
})

test('closing no screen does nothing', () => {
  NavigationService.popToN(0)
  expect(moves).toEqual([])
})
