/*
 * Draws the head of a user's page: a banner, and over its lower part a white card with the name,
 * two counts and the follow button. It keeps no state; a press goes to `onFollow`, and the button
 * changes once a new `profile` comes in.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { FollowButton } from '@/components/buttons/FollowButton'
import { card } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { CircleUserRow } from './CircleUserRow'

/**
 * Everything is optional, so the card can be drawn from an empty object before the profile has
 * loaded.
 */
export interface Profile {
  user_pic?: string
  user_name?: string
  follow_count?: Id
  fans_count?: Id
  /** 1: the viewer follows this user. */
  is_follow?: Id
}

export const ProfileCard = ({ profile, onFollow }: { profile: Profile; onFollow(): void }) => (
  <View>
    <Icon picture="/zorGroup/userTwoBack.png" width={750} height={192} resizeMode="cover" />
    <View style={styles.card}>
      <CircleUserRow userInfo={profile} />
      <View style={styles.row}>
        <View style={styles.counts}>
          <Count title="关注数" count={profile.follow_count} />
          <Count title="粉丝" count={profile.fans_count} />
        </View>
        <FollowButton
          title={isOne(profile.is_follow) ? '已关注' : '加关注'}
          isFollowed={isOne(profile.is_follow)}
          onPress={onFollow}
        />
      </View>
    </View>
  </View>
)

/**
 * The dash stands in for `undefined` only. A count of 0 is shown as 0.
 */
const Count = ({ title, count = '–' }: { title: string; count?: Id }) => (
  <View style={styles.count}>
    <Text style={[look.title, styles.number]}>{count}</Text>
    <Text style={look.hint}>{title}</Text>
  </View>
)

/**
 * The negative margin pulls the card over the banner: of its 192 units of height 140 are covered
 * and 52 stay clear. `card.raised` is the imported style, not the key being defined, and being
 * spread last it wins over any key it shares.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    gap: SW(40),
    height: SW(356),
    marginTop: SW(-140),
    marginBottom: SW(20),
    marginHorizontal: SW(30),
    paddingHorizontal: SW(40),
    backgroundColor: color.white,
    ...card.raised,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  counts: { flexDirection: 'row', gap: SW(100) },
  count: { alignItems: 'center', minWidth: SW(104) },
  number: { fontSize: ST(48) },
})
