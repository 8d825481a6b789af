import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { DetailPart } from '@/components/basics/DetailPart'
import { Strip } from '@/components/basics/Strip'
import { Text } from '@/components/basics/Text'
import { DetailLabels, Line } from '@/components/cards/listing'
import { negotiable } from '@/components/cards/houseTexts'
import { Photo } from '@/components/media/Picture'
import type { Held } from '@/hooks/useToggle'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { HouseGallery } from '../components/HouseGallery'
import { MapLine } from '../components/MapLine'
import { VrTour } from '../components/VrTour'
import { BuildingCard } from './BuildingCard'
import { hasOpened } from './hasOpened'
import { NewBuiltHouseTypeCard } from './NewBuiltHouseTypeCard'
import { NoticeLink } from './NoticeLink'
import type { DevelopmentAnswer, NewHouseInfoRecord, NewHouseTypeRecord } from './records'

interface Props {
  development: Held<Partial<NewHouseInfoRecord>>
  /** What the server tells beside it. */
  around: Partial<DevelopmentAnswer>
  houseTypes: NewHouseTypeRecord[]
  /** Leads to all layouts. */
  handleClickMore(): void
}

/** The main page of a development. */
export function NewBuiltProperty({ development, around, houseTypes, handleClickMore }: Props) {
  const { data } = development
  const { opening_time, sand_table_pic, detail, lng, lat } = data
  const pictures = listOf(data.banner_pic)
  const buildings = listOf(around.property_list)
  return (
    <>
      {pictures.length > 0 && <HouseGallery swiperList={pictures} videoInfo={around} hideTag />}
      <View style={styles.facts}>
        <Text role="heading" style={look.title}>
          {data.title}
        </Text>
        {!!data.one_word && <Text style={look.hint}>{data.one_word}</Text>}
        <DetailLabels texts={data.label_name} />
        <Fact label="均价：" value={negotiable(data.average_price)} valueStyle={look.price}>
          <NoticeLink development={development} notice="cut_price_status" />
        </Fact>
        <Fact label="开发商：" value={data.intermediary_name} />
        <Fact label="开盘时间：" value={opening_time}>
          {!hasOpened(opening_time) && <NoticeLink development={development} notice="open_notice_status" />}
        </Fact>
        <MapLine lng={lng} lat={lat} address={detail}>
          <Fact label="地址：" value={detail} />
        </MapLine>
      </View>
      {houseTypes.length > 0 && (
        <DetailPart title="楼盘户型" onMore={handleClickMore}>
          <Strip>
            {houseTypes.map((houseType, at) => (
              <NewBuiltHouseTypeCard key={at} content={houseType} index={at + 1} />
            ))}
          </Strip>
        </DetailPart>
      )}
      {!!data.property_overview && (
        <DetailPart title="楼盘状态">
          <Text style={styles.text}>{data.property_overview}</Text>
        </DetailPart>
      )}
      <VrTour vr_src={data.vr_src} />
      {(!!sand_table_pic || buildings.length > 0) && (
        <DetailPart title="楼盘沙盘">
          {!!sand_table_pic && <Photo uri={sand_table_pic} style={styles.model} />}
          <Strip>
            {buildings.map((building, at) => (
              <BuildingCard key={at} building={building} />
            ))}
          </Strip>
        </DetailPart>
      )}
    </>
  )
}

interface FactProps {
  label: string
  value?: ReactNode
  valueStyle?: object
  /** At the line's right end. */
  children?: ReactNode
}

const Fact = ({ label, value, valueStyle, children }: FactProps) =>
  (!!value || !!children) && (
    <Line style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, valueStyle]}>{value}</Text>
      {children}
    </Line>
  )

const styles = StyleSheet.create({
  facts: { gap: SW(16), padding: SW(30), paddingBottom: 0 },
  fact: { flexGrow: 1, flexShrink: 1, alignItems: 'baseline' },
  label: { ...look.body, color: color.textGrayColorTwo },
  value: { ...look.body, flex: 1 },
  text: { ...look.body, lineHeight: ST(48) },
  model: { height: SW(398), borderRadius: SW(12) },
})
