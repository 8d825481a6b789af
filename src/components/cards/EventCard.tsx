/*
 * Shows events as cards for a list, and the poster page of a single event. Both use the same table
 * of badges, which turns an event's status into a word and a colour. `eventRows` carries the
 * list's spacing and its placeholder, so that lists of events look alike.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { EventStatus } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { EmptyView } from '../basics/EmptyView'
import { Page } from '../basics/Page'
import { ImgContent } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import { WholePhoto } from '../media/WholePhoto'

/**
 * The status picks the badge. One that the table does not know spreads as undefined, `EventBadge`
 * then gets no text, and the card is drawn without a badge.
 */
interface Props {
  picture?: string
  name?: string
  start_time?: string
  end_time?: string
  /** An `EventStatus`. */
  status: Id
  /**
   * Required, as the card itself knows no page to open.
   */
  onPress(): void
}

/** A fair or another event in its list. */
export const EventCard = ({ picture, name, start_time, end_time, status, onPress }: Props) => (
  <Pressable role="link" style={styles.card} onPress={onPress}>
    <Photo uri={picture} style={styles.picture} />
    <EventBadge {...BADGES[int(status)]} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={look.heading}>
        {name}
      </Text>
      <Text style={look.hint}>
        时间：{start_time} 至 {end_time}
      </Text>
    </View>
  </Pressable>
)

/** What a `PagedList` of them looks like. */
export const eventRows = {
  contentContainerStyle: { padding: SW(30) },
  // A function, so `styles` is read when a separator is drawn. Read directly here it would throw
  // while the module loads, because `styles` is declared further down.
  ItemSeparatorComponent: () => <View style={styles.gap} />,
  skeleton: (
    <View style={{ paddingBottom: SW(30) }}>
      <ImgContent width={690} height={380} radius={16} />
    </View>
  ),
}

/**
 * The type promises an entry for any number, so the compiler does not warn of a missing one.
 * `ToComeBadge` reads the entry for `toCome` without a test, so that one must stay.
 */
const BADGES: Record<number, { text: string; ground: string }> = {
  [EventStatus.toCome]: { text: '预定中', ground: color.themeColor },
  [EventStatus.running]: { text: '已开始', ground: color.orange },
  [EventStatus.over]: { text: '已结束', ground: color.drakGray },
}

/** How an event stands, in the upper left corner of its card. */
export const EventBadge = ({ text, ground }: { text?: string; ground?: string }) =>
  !!text && <Text style={[styles.badge, { backgroundColor: ground }]}>{text}</Text>

/** What the organisers of an event announce. */
export const EventPoster = ({ info_pic, children, ...page }: ComponentProps<typeof Page> & { info_pic?: string }) => (
  <Page {...page} skeleton={<ImgContent width={750} height={1100} />}>
    {info_pic ? <WholePhoto uri={info_pic} width={750} /> : <EmptyView />}
    {children}
  </Page>
)

/** On a poster, below its upper edge. */
export const ToComeBadge = () => <Text style={[styles.badge, styles.onPoster]}>{BADGES[EventStatus.toCome].text}</Text>

/**
 * The badge is absolute without offsets and so lies over the upper left corner of the card, above
 * the picture because it is drawn later. The card's hidden overflow clips both to its round
 * corners. `onPoster` comes second in its array and adds to `badge`: it moves the badge down by 50
 * and rounds the upper right corner as well, so both right corners match.
 */
const styles = StyleSheet.create({
  gap: { height: SW(30) },
  card: {
    borderWidth: 1,
    borderColor: color.borderBottomColor,
    borderRadius: SW(16),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  picture: { height: SW(240) },
  texts: { gap: SW(12), padding: SW(24) },
  badge: {
    position: 'absolute',
    borderBottomRightRadius: SW(16),
    paddingHorizontal: SW(20),
    overflow: 'hidden',
    fontSize: ST(24),
    lineHeight: ST(48),
    fontWeight: '700',
    color: color.white,
  },
  onPoster: { top: SW(50), borderTopRightRadius: SW(16), backgroundColor: color.themeColor },
})
