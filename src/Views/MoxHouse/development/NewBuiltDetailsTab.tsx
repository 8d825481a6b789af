/*
 * Loads the detail record of a development and lays it out as labelled facts, routes and texts
 * about its surroundings. Tables of label, field and unit drive the rows, and their field names
 * also make up the type of the record, so a further row needs only an entry in a table.
 */
import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { DetailPart } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { useLoad } from '@/hooks/useLoad'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/** The blanks within the labels make them equally wide. */
const FACTS = [
  ['楼盘性质：', 'nature_name'],
  ['产权年限：', 'property_right_name'],
  ['栋         数：', 'tung_num'],
  ['占地面积：', 'covered_area', 'm²'],
  ['建筑面积：', 'built_up_area', 'm²'],
  ['装修情况：', 'renovation'],
  ['物业公司：', 'property_company'],
  ['物   业  费：', 'property_fee'],
  ['绿   化  率：', 'greening_rate', '%'],
  ['得   房  率：', 'room_rate', '%'],
  ['容   积  率：', 'volume_rate', '%'],
  ['车   位  数：', 'parking_num'],
  ['售楼电话：', 'sales_phone'],
  ['幼 儿 园：', 'kindergarten'],
  ['小         学：', 'primary_school'],
  ['初         中：', 'junior_high_school'],
] as const
/**
 * Apart from `FACTS` because these labels stand above their texts, not beside them, and have no
 * unit.
 */
const ROUTES = [
  ['公交路线：', 'bus_routes'],
  ['地铁路线：', 'metro_line'],
] as const

/**
 * `as const` on the tables keeps the names as literals; without it they would widen to plain
 * strings and a misspelt field would go unnoticed. The last two fields are in no table and are
 * added by hand.
 */
type Field = (typeof FACTS)[number][1] | (typeof ROUTES)[number][1] | 'living_supporting' | 'medical_package'
type NewHouseDetailRecord = Partial<Record<Field, Id>>

/** The facts of a development. Until they have come, their labels stand alone. */
export function NewBuiltDetailsTab({ id }: { id: Id }) {
  // The record is read in each render, even before the answer, so `data` has to be an object from
  // the start.
  const facts = useLoad(() => HouseApi.newHouseDetailInfo<NewHouseDetailRecord>({ id }), [id])
  const record = facts.data
  const content = (
    <>
      <View style={styles.facts}>
        {FACTS.map(([label, field, unit]) => (
          <View key={field} style={styles.fact}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>
              {record[field]}
              {unit}
            </Text>
          </View>
        ))}
      </View>
      <DetailPart title="交通路线">
        {ROUTES.map(([label, field]) => (
          <View key={field}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.text}>{record[field]}</Text>
          </View>
        ))}
      </DetailPart>
      <DetailPart title="生活配套">
        <Text style={styles.text}>{record.living_supporting}</Text>
      </DetailPart>
      <DetailPart title="医疗配套">
        <Text style={styles.text}>{record.medical_package}</Text>
      </DetailPart>
    </>
  )
  // The same content is page and skeleton, so labels keep their places when the values come.
  return (
    <Page {...facts} skeleton={content} style={styles.page}>
      {content}
    </Page>
  )
}

/**
 * One line height for labels and values keeps them level in a row, also where a value wraps.
 */
const line = { lineHeight: ST(44) }
/**
 * The minimum width of `label` lets the values begin at one edge, while a longer label can still
 * grow. `value` takes the rest of the row and wraps within it.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: SW(30) },
  facts: { gap: SW(12), paddingHorizontal: SW(30) },
  fact: { flexDirection: 'row' },
  label: { ...look.body, ...line, minWidth: SW(180), color: color.textGrayColorTwo },
  value: { ...look.body, ...line, flex: 1 },
  text: { ...look.body, ...line },
})
