import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '../../../../components/basics/Placeholders'
import { Text } from '../../../../components/basics/Text'
import { Pressable } from '../../../../platform/Pressable'
import { NavigationService } from '../../../../router/NavigationService'
import { color, look } from '../../../../styles'
import { ST, SW } from '../../../../utils/ScreenUtils'
import type { Id } from '../../../../utils/values'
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

export const PersonPlaceholder = () => (
  <View style={styles.card}>
    <View style={styles.spread}>
      <ImgContent width={104} height={104} radius={52} />
      <ImgContent width={150} height={50} radius={25} />
    </View>
    <Paragraph widths={[100, 100, 60]} />
  </View>
)

const styles = StyleSheet.create({
  card: {
    gap: SW(20),
    marginTop: SW(30),
    marginHorizontal: SW(30),
    padding: SW(30),
    borderRadius: SW(12),
    backgroundColor: color.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)',
  },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SW(20) },
  words: { minHeight: SW(40), lineHeight: ST(40) },
})
