/*
 * Checks `wayIn` with missing, empty, zero and positive prices, with and without a count, given as
 * numbers and as text.
 */
import { wayIn } from './wayIn'

test.each([
  [{}, undefined],
  [{ price: '' }, undefined],
  [{ price: '0.00' }, 'free'],
  [{ price: 0, count: 3 }, 'free'],
  [{ price: '80.00', count: '3' }, 'quota'],
  [{ price: '80.00', count: 0 }, 'paid'],
  [{ price: 10 }, 'paid'],
  [{ count: 0 }, undefined],
])('with %j the way into a fair is %s', (terms, way) => expect(wayIn(terms)).toBe(way))
