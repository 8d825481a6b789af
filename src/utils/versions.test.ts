/*
 * Parts compare as numbers, a lacking one as 0; x against 5 gives NaN and is passed over, so 1
 * against 2 decides.
 */
import { compareVersions } from './versions'

test.each([
  ['2.0.1', '2.0.10', -1],
  ['1.10', '1.9', 1],
  ['1.2', '1.2.0', 0],
  ['1.x.1', '1.5.2beta', -1],
])('%s against %s is %i', (a, b, order) => expect(compareVersions(a, b)).toBe(order))
