/*
 * Draws one building of a development as a card, with its number and sale state on the first line,
 * then its dates, then its facts in columns.
 */
import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap, joined, Line, Tag } from '@/components/cards/listing'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { saleState, type NewHouseBuildingRecord } from './records'

export function BuildingCard({ building }: { building: NewHouseBuildingRecord }) {
  // Without a state the tag is left out and the number stands alone.
  const state = saleState(building.house_status)
  // `joined` skips a missing date together with its ending, so the wide blank stands only between
  // two dates. The facts are passed on as they are, with or without a value.
  return (
    <View style={[card.frame, styles.building]}>
      <Line>
        <Cut style={look.cardTitle}>{building.floor_num}号楼</Cut>
        <Gap />
        {!!state && <Tag style={card.orangeTag}>{state}</Tag>}
      </Line>
      <Text style={look.secondary}>
        {joined(
          '           ',
          building.opening_time && `${building.opening_time}开盘`,
          building.delivery_time && `${building.delivery_time}交房`,
        )}
      </Text>
      <Facts
        inColumns
        facts={[
          ['几梯几户：', building.Echelon],
          ['单元数：', building.units_num],
          ['总户数：', building.total_houses],
          ['产权年限：', building.property_rights],
          ['总层高：', building.total_layer],
          ['在售房源：', building.on_sale_num],
          ['楼房类型：', building.floor_type],
          ['装修情况：', building.renovation],
        ]}
      />
    </View>
  )
}

/**
 * The width is fixed, so cards are equally wide however long their texts are.
 */
const styles = StyleSheet.create({ building: { gap: SW(12), width: SW(620), padding: SW(24) } })
