/*
 * Draws one person as a card that opens their `UserDetails` page, with a button supplied by the
 * list and up to two lines from a post. The card is `accessible={false}` because React Native
 * would otherwise merge it into one element for screen readers and hide the button inside.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { CircleUserRow } from './CircleUserRow'

export interface Person {
  user_id: Id
  user_name?: string
  user_pic?: string
  /** The words of one of their posts. */
  discuss_desc?: string
}

/** A fan or someone followed, with the list's own button opposite the name. */
export const PersonCard = ({ person, button }: { person: Person; button: ReactNode }) => (
  <Pressable
    role="article"
    accessible={false}
    style={styles.card}
    onPress={() => NavigationService.navigate('UserDetails', { user_id: person.user_id })}
  >
    <View style={styles.spread}>
      <CircleUserRow userInfo={person} />
      {button}
    </View>
    <Text numberOfLines={2} style={[look.secondary, styles.words]}>
      {person.discuss_desc}
    </Text>
  </Pressable>
)

/**
 * `minHeight` keeps about one line free for the words, so a card without `discuss_desc` is as tall
 * as one with a single line.
 */
const styles = StyleSheet.create({
  card: { gap: SW(20) },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SW(20) },
  words: { minHeight: SW(40), lineHeight: ST(40) },
})
