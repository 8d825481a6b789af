import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RoundButton } from '@/components/buttons/RoundButton'
import { Text } from '@/components/basics/Text'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Props {
  title?: string
  /** Draws what the button opens. `close` takes it down again and may leave a word of what was chosen. */
  children(isOpen: boolean, close: (chosen?: unknown) => void): ReactNode
}

/** A button for a widget that covers the screen, and beside it what the widget last handed over. */
export function Opener({ title = '打开', children }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const [chosen, setChosen] = useState<unknown>()
  const close = (result?: unknown) => {
    setIsOpen(false)
    if (result !== undefined) setChosen(result)
  }
  return (
    <View style={styles.row}>
      <RoundButton title={title} btnWidth={SW(240)} btnHeight={SH(60)} textSize={28} sure={() => setIsOpen(true)} />
      <Text testID="chosen" style={[look.secondary, styles.chosen]}>
        {chosen === undefined ? '' : typeof chosen === 'string' ? chosen : JSON.stringify(chosen)}
      </Text>
      {children(isOpen, close)}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SW(30), paddingVertical: SH(12) },
  chosen: { flex: 1, marginLeft: SW(20) },
})
