/*
 * Checks how `addressOf` picks city and street from the map service's parts, where an empty list
 * stands for an unknown text.
 */
import { addressOf, type Regeocode } from './address'

// `toMatchObject` compares only the fields named, so each row lists just those it is about.
test.each<[string, Regeocode['addressComponent'], object]>([
  ['a municipality is its own city', { province: '重庆市', city: [] }, { city: '重庆市' }],
  ['another province is not', { province: '澄江省', city: '澄溪市' }, { city: '澄溪市' }],
  ['the neighbourhood comes first', { township: '竹林镇', neighborhood: { name: '稻香里' } }, { street: '稻香里' }],
  ['then the township', { township: '竹林镇', neighborhood: { name: [] } }, { street: '竹林镇' }],
  ['at sea all is empty', { city: [], district: [] }, { city: '', district: '', street: '', streetNumber: '' }],
])('%s', (_, addressComponent, expected) => expect(addressOf({ addressComponent })).toMatchObject(expected))
