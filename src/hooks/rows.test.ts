import { pairsOf } from './rows'

test('an advert has a line of its own, and no gap above it', () => {
  const [a, b, c, d] = [1, 2, 3, 4].map((id) => ({ id }))
  const advert = { is_ad: 1 }
  expect(pairsOf([a, advert, b, c, advert, advert, d])).toEqual([[a, b], [advert], [c, d], [advert], [advert]])
})
