/*
 * Holds two title bars with the same build: space for the status bar, then a row with a centred
 * title and a back button at the left edge. `PageHeader` can change its colours, its back action
 * and its right end, while `BackHeader` is fixed to the dark arrow and to going back. Both draw
 * their arrow through `BackButton`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { PictureButton } from '../buttons/PictureButton'
import { Text } from '../basics/Text'

const WHITE = 1
/**
 * `PageHeader` looks up its `type` here. Its default of 0 has no entry, so a screen that wants a
 * visible arrow must pass 1 or 2.
 */
const ARROWS: Record<number, string> = { [WHITE]: '/common/backWhite.png', 2: '/home/back.png' }

interface Props {
  navTitle?: string
  /**
   * When left out, there is no back button at all, and `backAction` is never called.
   */
  showLeftBtn?: boolean
  /** 1: white on a coloured ground, 2: dark; with any other number the back button can't be seen. */
  type?: number
  /** In place of going back. */
  backAction?(): void
  /** The screen's own buttons at the right end. */
  children?: ReactNode
}

/** The header that a screen draws itself, where the shell's title bar is off. */
export function PageHeader({
  navTitle,
  showLeftBtn,
  type = 0,
  backAction = NavigationService.goBack,
  children,
}: Props) {
  // Added as padding above the row, so the whole header is this height plus the 90 of the bar.
  const statusBarHeight = useStatusBarHeight()
  return (
    <View style={{ paddingTop: statusBarHeight }}>
      <View style={styles.bar}>
        {showLeftBtn && <BackButton arrow={ARROWS[type]} onPress={backAction} />}
        <Text role="heading" numberOfLines={1} style={[look.title, styles.title, type === WHITE && styles.white]}>
          {navTitle}
        </Text>
        <View style={styles.right}>{children}</View>
      </View>
    </View>
  )
}

/** The shell's title bar. */
export function BackHeader({ navTitle, showLeftBtn }: Pick<Props, 'navTitle' | 'showLeftBtn'>) {
  const statusBarHeight = useStatusBarHeight()
  return (
    <View style={[styles.shell, { paddingTop: statusBarHeight }]}>
      <View style={styles.bar}>
        {showLeftBtn && <BackButton arrow={ARROWS[2]} onPress={NavigationService.goBack} />}
        <Text role="heading" numberOfLines={1} style={[look.title, styles.shellTitle]}>
          {navTitle}
        </Text>
      </View>
    </View>
  )
}

/**
 * `arrow` may be undefined, for a type without a picture.
 */
const BackButton = ({ arrow, onPress }: { arrow?: string; onPress(): void }) => (
  <PictureButton label="返回" picture={arrow} width={20} height={36} style={styles.back} onPress={onPress} />
)

/**
 * `back` and `right` are positioned absolutely and take no room in the row, so the title stays
 * centred with or without them. The back button's area is 130 wide, far more than its arrow, to be
 * easy to hit; `zIndex` keeps it above a title long enough to reach it, which is drawn later.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: SH(90) },
  title: { width: SH(350), textAlign: 'center' },
  white: { color: color.white },
  right: { position: 'absolute', right: SW(30), height: '100%', justifyContent: 'center' },
  shell: { backgroundColor: color.white, borderBottomWidth: SW(1), borderColor: color.borderBottomColor },
  shellTitle: { maxWidth: '70%' },
  back: {
    position: 'absolute',
    left: 0,
    zIndex: 1,
    alignItems: 'flex-start',
    width: SW(130),
    height: '100%',
    paddingLeft: SW(30),
  },
})
