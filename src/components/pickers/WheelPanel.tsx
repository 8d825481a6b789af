import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { BottomSheet } from '../dialogs/BottomSheet'
import { Text } from '../basics/Text'
import { WheelColumns, type Wheels } from './WheelColumns'

interface Props extends Wheels {
  /** Between the buttons: a text, or something of the picker's own. */
  title?: ReactNode
  leftText?: string
  /** Nothing that could be confirmed shows yet. */
  isShut?: boolean
  /** The left button; the back key as well, unless there is another way out. */
  onLeft(): void
  onSure(): void
  /** A press beside the panel, and the back key. */
  onOutside?(): void
}

/** Wheels at the bottom of the screen, under a bar with two buttons. */
export function WheelPanel({ title, leftText = '取消', isShut, onLeft, onSure, onOutside, ...wheels }: Props) {
  const [isRolling, setIsRolling] = useState(false)
  // What a wheel rolls to counts, not what it has just left.
  const [isAsked, setIsAsked] = useState(false)
  const sure = () => !isShut && onSure()
  const confirm = useEffectEvent(sure)
  useEffect(() => {
    if (isAsked && !isRolling) confirm()
  }, [isAsked, isRolling])

  return (
    <BottomSheet style={styles.panel} onBack={onOutside ?? onLeft} onOutside={onOutside}>
      <View style={styles.bar}>
        <Pressable role="button" style={styles.button} onPress={() => onLeft()}>
          <Text style={styles.left}>{leftText}</Text>
        </Pressable>
        {typeof title === 'string' ? (
          <Text role="heading" numberOfLines={1} style={[look.heading, styles.title]}>
            {title}
          </Text>
        ) : (
          title
        )}
        <Pressable
          role="button"
          disabled={isShut && !isRolling}
          style={[styles.button, isShut && styles.shut]}
          onPress={() => (isRolling ? setIsAsked(true) : sure())}
        >
          <Text style={[look.heading, styles.sure]}>确定</Text>
        </Pressable>
      </View>
      <WheelColumns
        {...wheels}
        onRoll={(rolls) => {
          setIsRolling(rolls)
          if (rolls) setIsAsked(false)
        }}
      />
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  panel: { minHeight: SH(500), paddingBottom: SH(20) },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: SH(90),
    marginBottom: SH(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  button: { height: '100%', justifyContent: 'center', paddingHorizontal: SW(30) },
  shut: { opacity: 0.4 },
  left: { ...look.heading, fontWeight: '400', color: color.textGrayColorFirst },
  title: { flex: 1, textAlign: 'center' },
  sure: { color: color.themeColor },
})
