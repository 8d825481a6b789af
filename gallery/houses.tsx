/*
 * Shows the housing components with fixed data: picture gallery, agents, agencies, surroundings,
 * tour, house type strip and picture stack. Several appear twice, once with ordinary values and
 * once with long or empty ones, so that both layouts can be compared. Only the strip keeps state,
 * the index of its active card.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { HouseAgencyItem as AgencyItem } from '@/Views/MoxHouse/agencies/HouseAgencyItem'
import { HouseAgentItem as AgentItem } from '@/Views/MoxHouse/agencies/HouseAgentItem'
import { HouseAgentContactRow as AgentRow } from '@/Views/MoxHouse/components/HouseAgentContactRow'
import { HouseGallery as Pictures } from '@/Views/MoxHouse/components/HouseGallery'
import { HouseSurroundings as Surroundings } from '@/Views/MoxHouse/components/HouseSurroundings'
import { VrTour as Tour } from '@/Views/MoxHouse/components/VrTour'
import { NewBuiltHouseTypeCard } from '@/Views/MoxHouse/development/NewBuiltHouseTypeCard'
import { NewBuiltPictureStack as Stack } from '@/Views/MoxHouse/development/NewBuiltPictureStack'
import { SnapCarousel as Strip } from '@/Views/MoxHouse/development/SnapCarousel'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/**
 * Built on import from the page's origin, so `location` must be available then. The first picture
 * also serves as the agent's portrait.
 */
const pictures = [1, 2, 3].map((id) => location.origin + photo('沙发', id))
const agent = { agent_id: 1007, agent_pic: pictures[0], agent_name: '周倩', agent_phone: '13800001007' }

/**
 * The first gallery mixes pictures, a video with its cover and a model figure; the second has
 * pictures alone and hides the tag.
 */
export const HouseGallery = () => (
  <>
    <Pictures
      swiperList={pictures}
      videoInfo={{ video: '/ovani/video/1.mp4', video_pic: pictures[2] }}
      model_figure={pictures[1]}
    />
    <Pictures swiperList={pictures} hideTag />
  </>
)

export const HouseAgentContactRow = () => (
  <View style={styles.rows}>
    <AgentRow content={agent} houseMold="中介" />
    <AgentRow content={{ ...agent, agent_name: '一位名字很长很长很长的房东' }} houseMold="个人" />
  </View>
)

/**
 * The coordinates are strings, which lets an empty one stand for a place without a position.
 */
const agency = {
  intermediary_id: 527,
  logo: location.origin + photo('二手房橱窗', 527),
  name: '置家青禾',
  house_num: 12,
  agent_num: 3,
  service_num: 10001,
  house_position: '澄溪市临禾区',
  address_info: '稻香路70号',
  distance: '1.2km',
  lng: '112.85472',
  lat: '30.24158',
}
const longName = '置家青禾房产经纪有限公司青澜大道第二分公司旗舰店'

/**
 * The overrides follow the spread and so win: the second agency has a long name and address, no
 * distance and no longitude, while its latitude stays.
 */
export const HouseAgencyItem = () => (
  <>
    <AgencyItem content={agency} />
    <AgencyItem content={{ ...agency, name: longName, address_info: longName, distance: '', lng: '' }} />
  </>
)

/**
 * The two agents differ in service_num by one, 10000 against 10001, besides the long texts.
 */
export const HouseAgentItem = () => (
  <>
    <AgentItem content={{ ...agent, service_num: 10000, intermediary_name: '置家青禾', main_area: '青澜街道' }} />
    <AgentItem
      content={{ ...agent, agent_name: longName, service_num: 10001, intermediary_name: longName, main_area: longName }}
    />
  </>
)

export const HouseSurroundings = () => (
  <View style={styles.rows}>
    <Surroundings lat="30.24158" lng="112.85472" />
  </View>
)

/**
 * The page's own origin serves as the tour's address, so the sample depends on no outside site.
 */
export const VrTour = () => <Tour vr_src={location.origin} />

/**
 * Twelve entries: areas run from 60 to 71 and names from 1室 to 12室, except the third, whose long
 * name tests the card's width.
 */
const houseTypes = Array.from({ length: 12 }, (_, at) => ({
  house_pic: location.origin + photo('三室户型图', at),
  house_type: at === 2 ? '一个名字很长很长很长的户型' : `${at + 1}室`,
  house_area: 60 + at,
}))

export function SnapCarousel() {
  // The strip gets the index and reports changes back, so it moves only if this state follows. It
  // counts from 0, as isActive compares it with `at`, while the cards receive a number from 1.
  const [index, setIndex] = useState(0)
  return (
    <Strip index={index} onChange={setIndex}>
      {houseTypes.map((houseType, at) => (
        <NewBuiltHouseTypeCard key={at} content={houseType} index={at + 1} isActive={at === index} />
      ))}
    </Strip>
  )
}

/**
 * Covers an empty stack, a single picture and several. The lengths double as keys and so must
 * differ. `length` is passed separately from the list, and here the two agree.
 */
export const NewBuiltPictureStack = () => (
  <View style={styles.rows}>
    {[0, 1, 5].map((length) => (
      <Stack
        key={length}
        title={`${length}张`}
        length={length}
        list={houseTypes.slice(0, length).map(({ house_pic }) => ({ pic: house_pic }))}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({ rows: { gap: SW(30), padding: SW(30), backgroundColor: color.white } })
