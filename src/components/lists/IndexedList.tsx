/*
 * Draws groups of rows under their headings in a scrolling page, with a column of the group names
 * laid over its right edge. Each group's view is kept by its position in `data`, and a press in
 * the column hands the view at that position to the page to scroll to. The marks for loading and
 * failure stand below whatever groups are already there, while the empty view needs a ready state
 * and no groups.
 */
import { useRef, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { LoadState } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { EmptyView, FailedView } from '../basics/EmptyView'
import { Page, type PageHandle } from '../basics/Page'
import { Text } from '../basics/Text'

export interface Group<Row> {
  /** Its heading, and its entry in the index. */
  name: string
  /**
   * Without rows the heading and the index entry are still drawn. Such a group also keeps the
   * empty view away, since that looks at the number of groups and not of rows.
   */
  list?: Row[] | null
}

interface Props<Row> {
  /** These three as `useRows` gives them. */
  data: Group<Row>[]
  /**
   * Left out it counts as 'ready', which suits data that is at hand from the start.
   */
  state?: LoadState
  /**
   * Handed to the failure view as its retry, so it matters only when `state` can become 'failed'.
   */
  reload?(): void
  /** Above the groups, whatever becomes of them. */
  header?: ReactNode
  labelOf(row: Row): string
  /** Before a row's name. */
  signOf?(row: Row): ReactNode
  onChoose(row: Row): void
}

/** Names to choose from, in groups, with an index at the right edge. All are drawn at once, so each can be reached. */
export function IndexedList<Row>({ data, state = 'ready', reload, header, labelOf, signOf, onChoose }: Props<Row>) {
  const page = useRef<PageHandle>(null)
  // The views of the groups, at the same positions as in `data`. React sets an entry to null when
  // its group goes, hence the null in the type.
  const parts = useRef<(View | null)[]>([])

  return (
    <View style={CommonStyles.container}>
      <Page ref={page}>
        {header}
        {data.map(({ name, list }, at) => (
          <View key={at} ref={(part) => void (parts.current[at] = part)}>
            <Text role="heading" style={[look.secondary, styles.heading]}>
              {name}
            </Text>
            {list?.map((row, i) => (
              <Pressable
                key={i}
                role="button"
                style={({ pressed }) => [styles.row, i > 0 && styles.ruled, pressed && styles.pressed]}
                onPress={() => onChoose(row)}
              >
                {signOf?.(row)}
                <Text style={[look.body, styles.label]}>{labelOf(row)}</Text>
              </Pressable>
            ))}
          </View>
        ))}
        {state === 'loading' && <ActivityIndicator color={color.themeColor} style={styles.instead} />}
        {state === 'failed' && <FailedView retry={reload} style={styles.instead} />}
        {state === 'ready' && !data.length && <EmptyView style={styles.instead} />}
      </Page>
      <View style={styles.index}>
        {data.map(({ name }, at) => (
          <Pressable
            key={at}
            role="button"
            style={styles.entry}
            onPress={() => page.current?.scrollToPart(parts.current[at])}
          >
            <Text numberOfLines={1} style={[look.secondary, styles.letter]}>
              {name}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

/**
 * Both the width of the index entries and the right margin of the rows, so that no row reaches
 * under the index. It must be set before `styles`, which reads it while the module loads.
 */
const INDEX_WIDTH = SW(72)

/**
 * `box-none` lets the index column itself take no touches, only its entries do, so the page can
 * still be scrolled beside them.
 */
const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: SW(30),
    paddingVertical: SH(12),
    backgroundColor: color.inputBackground,
    fontWeight: '700',
  },
  label: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    minHeight: SH(96),
    marginLeft: SW(30),
    marginRight: INDEX_WIDTH,
  },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
  pressed: { opacity: 0.6 },
  instead: { marginTop: SH(100) },
  index: {
    position: 'absolute',
    top: SH(20),
    bottom: SH(20),
    right: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // A whole alphabet moves closer together.
  entry: { flexShrink: 1, alignItems: 'center', justifyContent: 'center', width: INDEX_WIDTH, height: SH(56) },
  letter: { color: color.themeColor, fontWeight: '700' },
})
