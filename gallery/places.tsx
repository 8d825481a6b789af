/*
 * Lists two places, one short and one long enough to wrap, and writes below them whatever the
 * pressed row hands to `selectAddress`.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PlaceResultRow as Row } from '@/components/place/PlaceResultRow'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/**
 * The name is also the list key, so no two places may share one.
 */
const found = [
  { name: '稻香公园', address: '稻香路20号' },
  {
    name: '澄溪市临禾区青澜街道社区综合便民服务中心（云杉路办事大厅）',
    address: '云杉路与文渊路交叉口往东二百米丰和广场写字楼北座三层',
  },
]

export function PlaceResultRow() {
  const [chosen, setChosen] = useState('')
  return (
    <View style={{ backgroundColor: color.white }}>
      {found.map((place) => (
        <Row key={place.name} place={place} selectAddress={setChosen} />
      ))}
      <Text style={[look.secondary, { padding: SW(30) }]}>{chosen}</Text>
    </View>
  )
}
