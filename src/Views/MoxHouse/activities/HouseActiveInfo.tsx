/*
 * Shows one activity above a bar for signing up. The status from the route decides the upper part:
 * a poster while the activity is still to come, otherwise banners and a searchable list of
 * agencies in two columns, each leading to its store. SignUpBar serves both cases and reports a
 * sales office that has joined, which makes the list start over.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { EventPoster, ToComeBadge } from '@/components/cards/EventCard'
import { PagedList } from '@/components/lists/PagedList'
import { BannerSwiper, type Banner } from '@/components/media/BannerSwiper'
import { Photo } from '@/components/media/Picture'
import { useFilter } from '@/hooks/useFilter'
import { useLoad, useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { EventStatus } from '@/utils/numberings'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { SignUpBar } from './SignUpBar'

interface Props {
  id: Id
  /** An `EventStatus`. */
  type: Id
  /** An `ActivityKind`. */
  activeType: Id
}

/** An activity: its poster before it begins, then the agencies that take part. */
export default function HouseActiveInfo({ id, type, activeType }: Props) {
  // Serves as the key of Participants: going from 0 to 1 mounts a new list, which fetches again
  // but also starts with empty keywords. While the poster is shown, the count changes nothing
  // visible.
  const [joined, countJoined] = useState(0)
  return (
    <View style={CommonStyles.container}>
      {/* Among them stands whoever has just joined for an agency. */}
      {int(type) === EventStatus.toCome ? <Poster id={id} /> : <Participants key={joined} id={id} />}
      <SignUpBar
        id={id}
        kind={activeType}
        isOver={int(type) === EventStatus.over}
        onJoined={() => countJoined(joined + 1)}
      />
    </View>
  )
}

function Poster({ id }: Pick<Props, 'id'>) {
  // The data is read without waiting for the answer, so info_pic is undefined until then; the
  // spread hands the loading state to EventPoster.
  const poster = useLoad(() => HouseApi.activityCoverPicInfo<{ info_pic?: string }>({ id }), [id])
  return (
    <EventPoster {...poster} info_pic={poster.data.info_pic}>
      <ToComeBadge />
    </EventPoster>
  )
}

interface Participant {
  firm_id: Id
  logo?: string
  name?: string
  /** How many homes it offers. */
  house_num?: Id
}

/**
 * The keywords go to the server with each page. The search is also a dependency, so that changed
 * keywords ask anew.
 */
function Participants({ id }: Pick<Props, 'id'>) {
  const [search, change] = useFilter({ keywords: '' })
  // The banner request calls the activity activity_id, the list request plain id; both get the
  // same value.
  const banners = useRows(() => HouseApi.activityBannerInfo<Banner[]>({ activity_id: id }), [id])
  const agencies = usePagedList(
    (page, limit) => HouseApi.activeInfo<Participant[]>({ page, limit, id, ...search.fields }),
    [id, search],
    { id: 'firm_id' },
  )
  // The skeleton repeats the line style and the card width of 334, so the columns stay in place
  // when the cards arrive.
  return (
    <PagedList
      {...agencies}
      column={2}
      columnStyle={styles.line}
      ListHeaderComponent={
        <View style={styles.banners}>
          <BannerSwiper swiperList={banners.data} />
        </View>
      }
      bar={
        <View style={styles.bar}>
          <SearchBar searchTo={(keywords) => change({ keywords })} removeShadow />
        </View>
      }
      skeleton={
        <View style={styles.line}>
          <ImgContent width={334} height={476} radius={12} />
          <ImgContent width={334} height={476} radius={12} />
        </View>
      }
      renderList={({ item }) => <ParticipantCard {...item} />}
    />
  )
}

const ParticipantCard = ({ firm_id, logo, name, house_num }: Participant) => (
  <Pressable
    role="link"
    style={styles.card}
    onPress={() => NavigationService.navigate('HouseIntermediaryStore', { id: firm_id })}
  >
    <Photo uri={logo} name={name} style={styles.logo} />
    <Text numberOfLines={1} style={[look.cardTitle, styles.name]}>
      {name}
    </Text>
    <Text style={look.hint}>共有{house_num}套房源</Text>
    <Text style={[look.link, styles.contact]}>立即沟通</Text>
  </Pressable>
)

/**
 * Two cards of 334 and two side paddings of 30 make 728 units; space-between turns what is left of
 * the width into the gap between the columns.
 */
const styles = StyleSheet.create({
  banners: { paddingTop: SW(20) },
  bar: { backgroundColor: color.white },
  line: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SW(30), paddingBottom: SW(22) },
  card: {
    alignItems: 'center',
    gap: SW(16),
    width: SW(334),
    paddingBottom: SW(30),
    borderWidth: 1,
    borderColor: color.borderBottomColor,
    borderRadius: SW(12),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  logo: { width: '100%', height: SW(222) },
  name: { maxWidth: '100%', paddingHorizontal: SW(16) },
  contact: {
    width: SW(200),
    marginTop: SW(10),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(54),
    lineHeight: lineOf(SH(54)),
    textAlign: 'center',
  },
})
