/*
 * Exactly ten thousand stays written out; 29999 is rounded down.
 */
import { servedText } from './servedText'

test.each([
  [null, '0'],
  [10000, '10000'],
  ['10001', '1万+'],
  [29999, '2万+'],
])('%s served reads %s', (count, text) => expect(servedText(count)).toBe(text))
