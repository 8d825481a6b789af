import type { ComponentProps, ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight'
import { bottomInset } from '@/platform/insets'
import { color, look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { ResetConfirmBar } from '../bars/ResetConfirmBar'
import { Text } from '../basics/Text'
import { Sheet } from './Sheet'

interface Props extends ComponentProps<typeof ResetConfirmBar> {
  /** A heading, or what takes its place. */
  head: ReactNode
  /** A press beside it, or the back key. */
  closePanel(): void
  children: ReactNode
}

/** What there is to choose, along the screen's right edge. Its owner keeps the choice. */
export function SidePanel({ head, closePanel, children, ...bar }: Props) {
  const statusBarHeight = useStatusBarHeight()
  return (
    <Sheet
      way="fromRight"
      opacity={0.5}
      style={[styles.panel, { paddingTop: statusBarHeight }]}
      onBack={closePanel}
      onOutside={closePanel}
    >
      {typeof head === 'string' ? (
        <Text role="heading" style={[look.heading, styles.heading]}>
          {head}
        </Text>
      ) : (
        head
      )}
      <ScrollView contentContainerStyle={styles.choices}>{children}</ScrollView>
      <ResetConfirmBar {...bar} />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignSelf: 'flex-end',
    width: SW(630),
    paddingBottom: bottomInset + SH(40),
    backgroundColor: color.white,
  },
  heading: { paddingHorizontal: SW(30), lineHeight: lineOf(SH(70)) },
  choices: { gap: SW(20), paddingHorizontal: SW(30), paddingVertical: SW(20) },
})
