/*
 * Lets the user pick a refund reason in a bottom sheet. The choice stays inside the sheet until it
 * is confirmed, and every way of closing reports a reason through `onClose`: the new one after
 * "确定", the current one otherwise. The parent does the actual closing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { ReasonPicker, type Reason } from '@/components/forms/ReasonPicker'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Props {
  reasons: Reason[]
  current: string
  /** With the reason that holds from now on: after "取消" the current one. */
  onClose(reason: string): void
}

export function ReasonSheet({ reasons, current, onClose }: Props) {
  // Read only when the sheet mounts, so it must be mounted anew for each opening to start from
  // `current`. A reason that is not in the list gives -1, and nothing is picked.
  const [picked, setPicked] = useState(reasons.findIndex(({ reason }) => reason === current))
  const cancel = () => onClose(current)
  // With -1 there is no entry at `picked`, so a message appears and the sheet stays open.
  const take = () => (reasons[picked] ? onClose(reasons[picked].reason) : toast('请选择退款原因'))
  return (
    <BottomSheet style={styles.sheet} onBack={cancel} onOutside={cancel}>
      <ReasonPicker reasons={reasons} picked={picked} onSelect={setPicked} />
      <View style={styles.buttons}>
        <Pressable role="button" style={styles.button} onPress={cancel}>
          <Text style={look.link}>取消</Text>
        </Pressable>
        <Pressable role="button" style={[styles.button, styles.filled]} onPress={take}>
          <Text style={[look.link, styles.white]}>确定</Text>
        </Pressable>
      </View>
    </BottomSheet>
  )
}

/**
 * The radius of 36 is half the height of 72, which makes the button ends round; change both
 * together.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: SW(16), paddingHorizontal: SW(30) },
  buttons: { flexDirection: 'row', gap: SW(24), paddingVertical: SW(30) },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: SH(72),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(36),
  },
  filled: { backgroundColor: color.themeColor },
  white: { color: color.white },
})
