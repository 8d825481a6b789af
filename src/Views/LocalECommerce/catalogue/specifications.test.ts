import { rowsOf, type SpecKey } from './specifications'

let ids = 0
const key = (key_name: string, ...names: string[]): SpecKey => ({
  spec_key_id: ++ids,
  key_name,
  spec_value_list: names.map((value_name) => ({ spec_value_id: ++ids, value_name })),
})

const colour = key('颜色', '红', '蓝')
const size = key('尺码', 'S', 'M')
/** With a price, but without a market price, as a server may tell it. */
const stored = rowsOf([colour, size], []).map((row, i) => ({
  ...row,
  id: 901 + i,
  goods_price: `${i + 1}`,
  market_price: undefined,
}))
const changed = (change: (keys: SpecKey[]) => SpecKey[]) =>
  rowsOf(change([colour, size]), stored).map(({ specValues, goods_price, id }) =>
    [specValues, goods_price, id].join(' ').trim(),
  )
const withValues = (one: SpecKey, spec_value_list: SpecKey['spec_value_list']) => ({ ...one, spec_value_list })
const [red, blue] = colour.spec_value_list

test.each<[string, (keys: SpecKey[]) => SpecKey[], string[]]>([
  ['nothing', (keys) => keys, ['红-S 1 901', '红-M 2 902', '蓝-S 3 903', '蓝-M 4 904']],
  [
    'a new value',
    ([one, two]) => [withValues(one, [red, { spec_value_id: 99, value_name: '绿' }]), two],
    ['红-S 1 901', '红-M 2 902', '绿-S', '绿-M'],
  ],
  [
    'another name',
    ([one, two]) => [withValues(one, [{ ...red, value_name: '深红' }]), two],
    ['深红-S 1 901', '深红-M 2 902'],
  ],
  ['a key without values', (keys) => [...keys, key('产地')], ['红-S 1 901', '红-M 2 902', '蓝-S 3 903', '蓝-M 4 904']],
  ['one more key', (keys) => [...keys, key('产地', '澄溪')], ['红-S-澄溪', '红-M-澄溪', '蓝-S-澄溪', '蓝-M-澄溪']],
  ['a key less', ([, two]) => [two], ['S', 'M']],
  ['no key', () => [], []],
])('what combinations keep after %s', (_, change, rows) => expect(changed(change)).toEqual(rows))

test('what a stored row lacks is filled, and nothing else', () => {
  const [row] = rowsOf([withValues(colour, [blue]), size], stored)
  expect(row).toMatchObject({ goods_price: '3', market_price: '', contain_goods_id: [] })
})
