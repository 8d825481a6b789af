import { memo, useEffect, useLayoutEffect, useRef, useState, type RefObject } from 'react'
import { ScrollView, StyleSheet, View, type TextStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { hasNativeAnimations } from '@/platform/system'
import { color, CommonStyles, size } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

/** Points of a row, and how many rows show. */
const ROW = SH(69)
const SHOWN = 5

export interface Wheels {
  columns: string[][]
  /** The position chosen in each column. */
  chosen: number[]
  /** A wheel has come to rest elsewhere. Two may do so before the next render. */
  onChange(column: number, position: number): void
  /** The columns' shares of the width, also of those that may be missing; equal ones when left out. */
  widths?: number[]
  /** What stands over the columns, such as "月". */
  headings?: string[]
}

interface Props extends Wheels {
  /** A wheel begins to roll, or all are at rest again. */
  onRoll?(isRolling: boolean): void
}

/** Wheels of texts side by side, the chosen ones in the middle. Its owner fills the columns that depend on others. */
export function WheelColumns({ columns, chosen, onChange, widths, headings, onRoll }: Props) {
  const rolling = useRef(new Set<number>())
  const roll = (column: number, isRolling: boolean) => {
    if (isRolling) rolling.current.add(column)
    else rolling.current.delete(column)
    if (isRolling || !rolling.current.size) onRoll?.(isRolling)
  }
  return (
    <>
      {headings && (
        <View style={styles.headings}>
          {headings.map((heading) => (
            <Text key={heading} style={[CommonStyles.fourTeenTextText, styles.heading]}>
              {heading}
            </Text>
          ))}
        </View>
      )}
      <View style={styles.wheels}>
        <View style={styles.band} />
        {(widths ?? columns).map((_, column) => (
          <Wheel
            key={column}
            texts={columns[column] ?? []}
            unit={headings?.[column] ?? ''}
            chosen={chosen[column] ?? 0}
            share={widths?.[column] ?? 1}
            onChoose={(position) => onChange(column, position)}
            onRoll={(isRolling) => roll(column, isRolling)}
          />
        ))}
      </View>
    </>
  )
}

interface WheelProps {
  texts: string[]
  /** What the texts count, where they don't say it. */
  unit: string
  chosen: number
  share: number
  onChoose(position: number): void
  onRoll(isRolling: boolean): void
}

function Wheel({ texts, unit, chosen, share, onChoose, onRoll }: WheelProps) {
  const wheel = useRef<ScrollView>(null)
  const [start] = useState({ x: 0, y: chosen * ROW })
  const [passing, setPassing] = useState(chosen)
  const move = useRef({
    isHeld: false,
    isRolling: false,
    y: start.y,
    rest: undefined as ReturnType<typeof setTimeout> | undefined,
  })

  const isInPlace = () => Math.abs(move.current.y - chosen * ROW) < 1

  // Browsers know no `contentOffset`.
  useLayoutEffect(() => wheel.current?.scrollTo({ ...start, animated: false }), [start])
  // New texts or another choice of the owner's; a wheel that the user moves is left alone. On phones it has to roll there:
  // Android moves it before it gives it the new texts, and a jump would end where the old ones do.
  useLayoutEffect(() => {
    if (!move.current.isRolling && !isInPlace())
      wheel.current?.scrollTo({ y: chosen * ROW, animated: hasNativeAnimations })
  })
  useEffect(() => {
    const { current } = move
    return () => clearTimeout(current.rest)
  }, [])

  const rest = () => {
    move.current.isRolling = false
    const position = Math.max(0, Math.min(texts.length - 1, Math.round(move.current.y / ROW)))
    if (position !== chosen && texts.length) onChoose(position)
    onRoll(false)
  }
  const hold = () => {
    move.current.isHeld = true
  }
  const release = () => {
    move.current.isHeld = false
    if (move.current.isRolling) waitForRest()
  }
  const waitForRest = () => {
    clearTimeout(move.current.rest)
    move.current.rest = setTimeout(() => !move.current.isHeld && rest(), 120)
  }
  const scrolled = (y: number) => {
    move.current.y = y
    setPassing(Math.round(y / ROW))
    if (!move.current.isRolling && isInPlace()) return
    if (!move.current.isRolling) onRoll(true)
    move.current.isRolling = true
    waitForRest()
  }

  return (
    <ScrollView
      ref={wheel}
      role="radiogroup"
      accessibilityLabel={(texts[chosen] ?? '') + unit} // the phones' scrolling views know no aria-label
      tabIndex={0}
      style={[styles.wheel, { flexGrow: share }]}
      contentContainerStyle={styles.rows}
      contentOffset={start}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      // Not `snapToInterval`, which Android cuts to whole pixels: far down it would end between two rows.
      snapToOffsets={texts.map((_, position) => position * ROW)}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => scrolled(nativeEvent.contentOffset.y)}
      // Browsers tell of touches, phones of drags, which take over from the touch.
      onTouchStart={hold}
      onTouchEnd={release}
      onTouchCancel={release}
      onScrollBeginDrag={hold}
      onScrollEndDrag={release}
    >
      {texts.map((text, position) => (
        <Row
          key={position}
          text={text}
          isChosen={position === chosen}
          away={Math.min(2, Math.abs(position - passing))}
          position={position}
          wheel={wheel}
        />
      ))}
    </ScrollView>
  )
}

interface RowProps {
  text: string
  isChosen: boolean
  /** Rows from the middle, up to two. */
  away: number
  position: number
  wheel: RefObject<ScrollView | null>
}

/** Drawn anew only when it changes: a wheel that rolls has no time to draw all of them. */
const Row = memo(function Row({ text, isChosen, away, position, wheel }: RowProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      tabIndex={-1}
      style={styles.row}
      onPress={() => wheel.current?.scrollTo({ y: position * ROW, animated: true })}
    >
      <Text numberOfLines={1} style={[styles.text, AWAY[away]]}>
        {text}
      </Text>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  headings: { flexDirection: 'row', alignItems: 'center', height: SH(80), paddingHorizontal: SW(30) },
  heading: { flex: 1, textAlign: 'center' },
  wheels: { flexDirection: 'row', height: SHOWN * ROW, paddingHorizontal: SW(30) },
  band: {
    position: 'absolute',
    top: (ROW * (SHOWN - 1)) / 2,
    left: SW(30),
    right: SW(30),
    height: ROW,
    borderRadius: SW(16),
    backgroundColor: color.themeColor,
    opacity: size.taOpacity,
  },
  wheel: { flexBasis: 0, scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as object,
  rows: { paddingVertical: (ROW * (SHOWN - 1)) / 2 },
  row: { height: ROW, justifyContent: 'center', paddingHorizontal: SW(8), scrollSnapAlign: 'center' } as object,
  // The same for all, since letters and signs of different fonts would stand at different heights.
  text: { fontSize: ST(30), lineHeight: ST(42), textAlign: 'center' },
})

/** A row's text by how far it is from the middle. */
const AWAY: TextStyle[] = [
  { color: color.textGrayColor, fontWeight: '700' },
  { color: color.textGrayColorTwo },
  { color: color.btnBorderColor },
]
