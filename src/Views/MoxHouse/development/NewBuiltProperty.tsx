import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { DetailPart } from '../../../components/basics/DetailPart'
import { Text } from '../../../components/basics/Text'
import { Line } from '../../../components/cards/listing'
import { negotiable } from '../../../components/cards/houseTexts'
import { pointOf } from '../../../components/maps/MarkerMapView'
import { Icon, Photo } from '../../../components/media/Picture'
import type { Held } from '../../../hooks/useToggle'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { ST, SW } from '../../../utils/ScreenUtils'
import { listOf } from '../../../utils/values'
import { HouseAgentContactRow } from '../components/HouseAgentContactRow'
import { HouseGallery } from '../components/HouseGallery'
import { HouseLabelChips } from '../components/HouseLabelChips'
import { HouseSurroundings } from '../components/HouseSurroundings'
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
  /** Others like it stand below. */
  hasOthers: boolean
  /** Leads to all layouts. */
  handleClickMore(): void
}

/** The main page of a development. */
export function NewBuiltProperty({ development, around, houseTypes, hasOthers, handleClickMore }: Props) {
  const { data } = development
  const { opening_time, sand_table_pic, detail, lng, lat } = data
  const pictures = listOf(data.banner_pic)
  const buildings = listOf(around.property_list)
  const agents = listOf(around.recommend_agent)
  const isOnMap = !!pointOf({ lng, lat })
  const openMap = () => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address: detail })
  return (
    <>
      {pictures.length > 0 && <HouseGallery swiperList={pictures} videoInfo={around} hideTag />}
      <View style={styles.facts}>
        <Text role="heading" style={look.title}>
          {data.title}
        </Text>
        {!!data.one_word && <Text style={look.hint}>{data.one_word}</Text>}
        <HouseLabelChips list={data.label_name} />
        <Fact label="均价：" value={negotiable(data.average_price)} valueStyle={look.price}>
          <NoticeLink development={development} notice="cut_price_status" />
        </Fact>
        <Fact label="开发商：" value={data.intermediary_name} />
        <Fact label="开盘时间：" value={opening_time}>
          {!hasOpened(opening_time) && <NoticeLink development={development} notice="open_notice_status" />}
        </Fact>
        <Pressable role="link" disabled={!isOnMap} onPress={openMap}>
          <Fact label="地址：" value={detail}>
            {isOnMap && <Icon picture="/MoxHouse/more.png" width={15} height={25} />}
          </Fact>
        </Pressable>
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
      <DetailPart title="周边配套">{!!lng && !!lat && <HouseSurroundings lng={lng} lat={lat} />}</DetailPart>
      {agents.length > 0 && (
        <DetailPart title="推荐经纪人">
          {agents.map((agent, at) => (
            <HouseAgentContactRow key={at} content={agent} />
          ))}
        </DetailPart>
      )}
      {hasOthers && <DetailPart title="相关推荐" />}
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

const Fact = ({ label, value, valueStyle, children }: FactProps) => (
  <Line style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, valueStyle]}>{value}</Text>
    {children}
  </Line>
)

/** Cards side by side, out to the screen's edges. */
const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.cards}
  >
    {children}
  </ScrollView>
)

const MARGIN = SW(30) // the page's
const styles = StyleSheet.create({
  facts: { gap: SW(16), padding: MARGIN, paddingBottom: 0 },
  fact: { alignItems: 'baseline' },
  label: { ...look.body, color: color.textGrayColorTwo },
  value: { ...look.body, flex: 1 },
  text: { ...look.body, lineHeight: ST(48) },
  model: { height: SW(398), borderRadius: SW(12) },
  strip: { marginHorizontal: -MARGIN },
  cards: { gap: SW(20), paddingHorizontal: MARGIN },
})
