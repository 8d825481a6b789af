/*
 * Lays out the foot of a detail page as one row, with small signs on the left and the joined
 * buttons on the right. Signs come in as children, so the page chooses them and keeps their state.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { JoinedButtons, type JoinedButton } from '../buttons/JoinedButtons'
import { Icon } from '../media/Picture'

/** The foot of a detail: up to four `BarSign`s, then the buttons for what the page is about. */
export const DetailBar = ({ children, buttons }: { children?: ReactNode; buttons: JoinedButton[] }) => (
  <View role="toolbar" style={styles.bar}>
    {children}
    <JoinedButtons buttons={buttons} style={styles.buttons} />
  </View>
)

/**
 * `onPress` is called without the press event, so a handler with an optional parameter of its own
 * doesn't take the event for it.
 */
export const BarSign = ({ title, picture, onPress }: { title: string; picture: string; onPress(): void }) => (
  <Pressable role="button" style={({ pressed }) => [styles.sign, pressed && styles.pressed]} onPress={() => onPress()}>
    <Icon picture={picture} width={40} />
    <Text numberOfLines={1} style={CommonStyles.TextTenFontTS}>
      {title}
    </Text>
  </Pressable>
)

/**
 * Shows the state it is given and changes nothing itself: after a press the owner has to pass a
 * new `is_collect` for the picture to change.
 */
export const CollectSign = ({ is_collect, onPress }: { is_collect?: Id; onPress(): void }) => (
  <BarSign
    title={t('collect')}
    picture={isOne(is_collect) ? '/zorGroup/collect_ok.png' : '/zorGroup/collect.png'}
    onPress={onPress}
  />
)

/**
 * A sign has a share of 1 and the buttons have 4: beside four signs the buttons get 4/8 of the
 * free width, beside two 4/6.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SH(108),
    paddingLeft: SW(12),
    paddingRight: SW(30),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderGray,
    backgroundColor: color.white,
  },
  // The fewer signs, the wider they and the buttons.
  sign: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SW(4), height: '100%' },
  pressed: { opacity: 0.6 },
  buttons: { flex: 4, height: SH(80), marginLeft: SW(18) },
})
