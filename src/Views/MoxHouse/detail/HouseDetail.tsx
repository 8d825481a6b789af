/*
 * Draws the body of a house's page, from the gallery and title down to the description and the
 * tour. The record gives the content, while `words`, worked out beforehand for the kind of house,
 * decides which labels, figures and parts appear, so no kind is tested here. `Headline` and
 * `Place` get the same two props and pick their fields from them. Parts under a heading are left
 * out whole when they have nothing to show.
 */
import { StyleSheet, View } from 'react-native'
import { DetailPart, Facts } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { card, Cut, DetailLabels, Gap, Tag } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { HouseGallery } from '../components/HouseGallery'
import { MapLine } from '../components/MapLine'
import { VrTour } from '../components/VrTour'
import type { HouseDetailRecord } from './HouseDetailRecord'
import type { HouseWords } from './houseWords'

interface Props {
  house: Partial<HouseDetailRecord>
  words: HouseWords
}

export const HouseDetail = ({ house, words }: Props) => {
  // Names that came with the record are ignored for kinds without `hasFittings`; the empty list
  // then leaves out the part together with its heading.
  const fittings = words.hasFittings ? listOf(house.house_configure_name) : []
  // A figure that is undefined, an empty text or the number 0 is shown as '-', while the text '0'
  // stays. The label of a figure is also its key, so labels must differ within one house.
  return (
    <>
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
        <DetailLabels texts={house.label_name} />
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
          <DetailLabels texts={fittings} />
        </DetailPart>
      )}
      {!!house.desc && (
        <DetailPart title={words.about}>
          <Text style={styles.text}>{house.desc}</Text>
        </DetailPart>
      )}
      <VrTour vr_src={house.vr_src} />
    </>
  )
}

/** The title, after room for the mark of who offers the house. */
const Headline = ({ house: { title, house_mold = '' }, words: { mark } }: Props) => (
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

/**
 * `MapLine` draws nothing without a place, so the label and the distance vanish with it, even
 * where the coordinates are known.
 */
const Place = ({ house: { lng, lat, distance }, words: { place, placeLabel = '' } }: Props) => (
  <MapLine lng={lng} lat={lat} address={place}>
    <Icon picture="/MoxHouse/loca.png" width={28} />
    <Cut lines={2} style={look.body}>
      {placeLabel}
      {place}
    </Cut>
    <Gap />
    <Text style={look.hint}>{distance}</Text>
  </MapLine>
)

/**
 * `mold` is taken out of the flow and lies over the start of the title, where `Headline` leaves a
 * full-width blank for each character and one space: two characters get two blanks and the space.
 * A larger font or padding for the tag would make it cover the title.
 */
const styles = StyleSheet.create({
  head: { gap: SW(24), padding: SW(30), paddingBottom: 0 },
  title: { lineHeight: ST(50) },
  mold: {
    position: 'absolute',
    top: SW(6),
    fontSize: ST(24),
    lineHeight: ST(38),
  },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: SW(8), paddingHorizontal: SW(8) },
  value: { color: color.orange, lineHeight: ST(44), textAlign: 'center' },
  text: { ...look.body, lineHeight: ST(48) },
})
