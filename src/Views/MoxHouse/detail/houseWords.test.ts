/*
 * Checks what `HOUSE_WORDS` makes of a record: the price, the labels of a commercial property and
 * the lease of a business to take over. Each record holds just the fields its case needs.
 */
import { HouseRouteKind } from '@/utils/numberings'
import type { HouseDetailRecord } from './HouseDetailRecord'
import { HOUSE_WORDS } from './houseWords'

const { secondHandHome, rental, commercial, transfer } = HouseRouteKind
const wordsOf = (kind: number, house: Partial<HouseDetailRecord>) => HOUSE_WORDS.get(kind)!(house)

// Homes and commercial properties work out their price by different functions, so a zero price is
// tried for both.
test.each([
  [secondHandHome, '76万', '76万'],
  [secondHandHome, '0', '面议'],
  [rental, '0.00', '面议'],
  [rental, '', '面议'],
  [rental, '0.5万', '0.5万'],
  [commercial, '5200元/月', '5200元/月'],
  [commercial, '0', '面议'],
  [commercial, '面议', '面议'],
])('tells the price of a house of kind %s, %s, as %s', (kind, price, told) => {
  expect(wordsOf(kind, { price }).figures[0][0]).toBe(told)
})

// Without an offer the labels fall back to their defaults and the survey keeps the floor height.
test.each([
  ['售', ['售价', '单价', '面积'], ['用途：']],
  ['租', ['租金', '日租金', '面积'], ['用途：']],
  [undefined, ['租金', '单价', '面积'], ['用途：', '底层楼高：']],
])('names what a commercial property costs when its offer is %s', (publish_type_name, labels, titles) => {
  const survey = ['用途', '底层楼高'].map((title_name) => ({ title_name, num_info: 1 }))
  const words = wordsOf(commercial, { publish_type_name, survey })
  expect(words.figures.map(([, label]) => label)).toEqual(labels)
  expect(words.survey?.map(([title]) => title)).toEqual(titles)
})

// A count of 0 free months is told, while missing counts leave the lease empty.
test.each([
  [0, '3', '不限·免租期3个月'],
  ['19', 0, '19个月·免租期0个月'],
  [undefined, '', ''],
])('tells a lease of %s months, %s of them free', (lease_term, fee_lease_term, told) => {
  expect(wordsOf(transfer, { lease_term, fee_lease_term }).facts).toContainEqual(['剩余租期：', told])
})
