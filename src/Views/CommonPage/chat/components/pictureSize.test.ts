/*
 * Feeds pictureSize numbers, texts and missing values, and checks the points it returns.
 */
import { SH, SW } from '@/utils/ScreenUtils'
import { pictureSize } from './pictureSize'

test.each([
  ['small', '40', '30', 40, 30],
  ['wide', 4000, 1000, SW(430), SW(430) / 4],
  ['tall', '1000', '2000', SH(300) / 2, SH(300)],
  ['without a size', undefined, undefined, 68, 68],
  ['of no height', '300', '0', 68, 68],
  ['of a size that is no number', 'undefined', '300', 68, 68],
])('a picture that is %s', (_, width, height, shownWidth, shownHeight) => {
  // Compared loosely, since multiplying by a fraction such as SW(430) / 4000 can leave rounding
  // errors.
  expect(pictureSize({ width, height })).toEqual({
    width: expect.closeTo(shownWidth),
    height: expect.closeTo(shownHeight),
  })
})
