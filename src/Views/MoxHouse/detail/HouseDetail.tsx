import { StyleSheet, View } from 'react-native'
import { DetailPart, Facts } from '../../../components/basics/DetailPart'
import { Text } from '../../../components/basics/Text'
import { card, Cut, Gap, Line, Tag } from '../../../components/cards/listing'
import { pointOf } from '../../../components/maps/MarkerMapView'
import { Icon } from '../../../components/media/Picture'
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
import type { HouseDetailRecord } from './HouseDetailRecord'
import type { HouseWords } from './houseWords'

interface Props {
  house: Partial<HouseDetailRecord>
  words: HouseWords
  /** Others of its kind stand below. */
  hasOthers: boolean
}

export const HouseDetail = ({ house, words, hasOthers }: Props) => {
  const { desc, lng, lat, house_mold } = house
  const fittings = words.hasFittings ? listOf(house.house_configure_name) : []
  const agents = listOf(house.agent_list)
  return (
    <View style={styles.page}>
      <HouseGallery
        swiperList={house.pic}
        videoInfo={house}
        model_figure={house.model_figure}
        hideTag={!words.hasPlan}
      />
      <View style={styles.head}>
        <Headline house={house} words={words} />
        <View style={styles.figures}>
          {words.figures.map(([value, label]) => (
            <View key={label} style={styles.figure}>
              <Text numberOfLines={2} style={[look.heading, styles.value]}>
                {value || '-'}
              </Text>
              <Text style={look.hint}>{label}</Text>
            </View>
          ))}
        </View>
        <HouseLabelChips list={house.label_name} />
        <Place house={house} words={words} />
        {words.facts && <Facts facts={words.facts} />}
      </View>
      {!!words.survey?.length && (
        <DetailPart title="房屋概况">
          <Facts facts={words.survey} inColumns />
        </DetailPart>
      )}
      {fittings.length > 0 && (
        <DetailPart title="房屋配置">
          <HouseLabelChips list={fittings} />
        </DetailPart>
      )}
      {!!desc && (
        <DetailPart title={words.about}>
          <Text style={styles.text}>{desc}</Text>
        </DetailPart>
      )}
      <VrTour vr_src={house.vr_src} />
      <DetailPart title="周边配套">{!!lng && !!lat && <HouseSurroundings lng={lng} lat={lat} />}</DetailPart>
      {agents.length > 0 && (
        <DetailPart title={house_mold === '中介' ? '推荐经纪人' : '房东'}>
          {agents.map((agent, i) => (
            <HouseAgentContactRow key={i} content={agent} houseMold={house_mold} />
          ))}
        </DetailPart>
      )}
      {hasOthers && <DetailPart title="相关推荐" />}
    </View>
  )
}

/** The title, after room for the mark of who offers the house. */
const Headline = ({ house: { title, house_mold = '' }, words: { mark } }: Pick<Props, 'house' | 'words'>) => (
  <View>
    <Text style={[look.title, styles.title]}>
      {house_mold && '\u3000'.repeat(house_mold.length) + ' '}
      {mark && <Text style={{ color: mark.color }}>{mark.text}</Text>}
      {mark && ' | '}
      {title}
    </Text>
    {!!house_mold && <Tag style={[card.themeTag, styles.mold]}>{house_mold}</Tag>}
  </View>
)

function Place({ house: { lng, lat, distance }, words: { place, placeLabel = '' } }: Pick<Props, 'house' | 'words'>) {
  const isOnMap = !!pointOf({ lng, lat })
  return (
    <Pressable
      role="link"
      disabled={!isOnMap}
      onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address: place })}
    >
      <Line>
        <Icon picture="/MoxHouse/loca.png" width={28} />
        <Cut lines={2} style={look.body}>
          {placeLabel}
          {place}
        </Cut>
        <Gap />
        <Text style={look.hint}>{distance}</Text>
        {isOnMap && <Icon picture="/MoxHouse/more.png" width={15} height={25} />}
      </Line>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: SW(10) },
  head: { gap: SW(24), padding: SW(30), paddingBottom: 0 },
  title: { lineHeight: ST(50) },
  mold: {
    position: 'absolute',
    top: ST(6),
    fontSize: ST(24),
    lineHeight: ST(38),
  },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: SW(8), paddingHorizontal: SW(8) },
  value: { color: color.orange, lineHeight: ST(44), textAlign: 'center' },
  text: { ...look.body, lineHeight: ST(48) },
})
