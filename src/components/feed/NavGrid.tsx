/*
 * Lays out buttons with a picture and a label in a wrapping grid, and follows a button's link when
 * it is pressed. The open platform and `side` together decide between two looks: a white card with
 * plain icons, or a bare grid with round photos.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { jumpDirection, type JumpRecord } from '../links/LinkDispatcher'
import { Icon, Photo } from '../media/Picture'

/**
 * Extends the link record, so that the button itself can be given to `jumpDirection`.
 */
export interface NavButton extends JumpRecord {
  button_pic?: string
  button_name?: string
}

/**
 * Generic, so that a caller's `onPress` receives its own button type with any further fields.
 */
interface Props<Button> {
  navList: Button[]
  /** So many to a row. */
  column?: number
  /** The width of its round pictures, in design units. Without it the open platform shows a card of its own. */
  side?: number
  /** In place of following the button's link. */
  onPress?(button: Button): void
}

/** The ways into the services. */
export function NavGrid<Button extends NavButton>({
  navList,
  column = 5,
  side,
  onPress = jumpDirection,
}: Props<Button>) {
  // A given `side` forces the round pictures even on the open platform; a `side` of 0 counts as
  // none here.
  const isCard = useAppState(ButtonTexts.getOpenPlatform) && !side
  // With a `side` of 120 the pictures are SW(120) wide, and without one SW(96). The card's icons
  // do not use this width.
  const width = SW(side ?? 96)
  // Half the width as radius turns the square into a circle, whatever the side.
  const round = { width, height: width, borderRadius: width / 2 }
  return (
    <View style={[styles.grid, isCard ? styles.card : styles.plain]}>
      {navList.map((button, index) => (
        <Pressable
          key={index}
          role="link"
          style={[styles.cell, { width: `${100 / column}%` }]}
          onPress={() => onPress(button)}
        >
          {isCard ? <Icon picture={button.button_pic} width={60} /> : <Photo uri={button.button_pic} style={round} />}
          <Text numberOfLines={1} style={[styles.label, isCard && styles.bold]}>
            {button.button_name}
          </Text>
        </Pressable>
      ))}
    </View>
  )
}

/**
 * Only rows have a gap. Five cells of 100 / 5 = 20% fill the line exactly, so a gap between
 * columns would push the fifth to the next row. Eight buttons stand as five and three.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  plain: { rowGap: SW(20), marginHorizontal: SW(12) },
  card: {
    rowGap: SW(36),
    marginHorizontal: SW(30),
    paddingVertical: SW(30),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  cell: { alignItems: 'center', gap: SW(10) },
  label: { maxWidth: '92%', fontSize: ST(24), lineHeight: ST(34), color: color.textGrayColor },
  bold: { fontSize: ST(22), fontWeight: '700' },
})
