import { useEffect, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { hasNativeAnimations } from '../../platform/system'
import { color } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'

// What stands in for content that is still loading. Widths of lines are percentages, other sizes points.

interface Piece {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Its content pulses. */
function Fade({ style, children }: Piece) {
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: hasNativeAnimations })
    const pulse = Animated.loop(Animated.sequence([to(0.5), to(1)]))
    pulse.start()
    return () => pulse.stop()
  }, [opacity])
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}

const Line = ({ width = 100, height = 12, style }: { width?: number; height?: number } & Piece) => (
  <View style={[styles.piece, { width: `${width}%`, height }, style]} />
)

const Block = ({ width, height = width, style }: { width: number; height?: number } & Piece) => (
  <View style={[styles.piece, { width, height }, style]} />
)

const Circle = ({ size }: { size: number }) => <Block width={size} style={{ borderRadius: size }} />

const Lines = ({ widths, height, style }: { widths: number[]; height?: number } & Piece) => (
  <View style={[styles.lines, style]}>
    {widths.map((width, i) => (
      <Line key={i} width={width} height={height} />
    ))}
  </View>
)

export const ImageContentLeft = (left?: number) => (
  <Fade style={[styles.row, { marginLeft: left }]}>
    <Block width={60} />
    <Lines widths={left === undefined ? [80, 100, 30] : [50, 70, 30]} style={styles.rest} />
  </Fade>
)

export const ImageContentRight = () => (
  <Fade style={styles.row}>
    <Lines widths={[80, 100, 30]} style={styles.rest} />
    <Block width={60} />
  </Fade>
)

export const ImageContentTop = (size: number, width: number, top?: number) => (
  <View>
    <Block width={size} />
    <Line width={width} style={{ marginTop: top }} />
  </View>
)

/** All in design units. */
export const ImgContent = (width: number, height: number, radius = 0, left = 0) => (
  <Fade style={{ marginLeft: left && SW(left) }}>
    <Block width={SW(width)} height={SW(height)} style={{ borderRadius: radius && SW(radius) }} />
  </Fade>
)

export const placeholderLine = (width?: number, left?: number, right?: number) => (
  <Fade style={{ marginLeft: left, marginRight: right }}>
    <Line width={width} />
  </Fade>
)

export const Paragraph = (...widths: [number, number, number]) => (
  <Fade>
    <Lines widths={widths} />
  </Fade>
)

export const GroupDiscussPlaceholder = () => (
  <View style={styles.post}>
    <Fade style={styles.row}>
      <Block width={60} />
      <Lines widths={[50, 70]} style={styles.rest} />
    </Fade>
    <View style={styles.pictures}>
      {[1, 2, 3].map((picture) => (
        <Block key={picture} width={120} style={styles.picture} />
      ))}
    </View>
    <Line width={80} />
  </View>
)

export const NewsItemPlaceholder = () => (
  <View style={styles.news}>
    <Fade style={[styles.row, styles.rest, { columnGap: 12 }]}>
      <Block width={112} height={78} />
      <Lines widths={[100, 40]} style={styles.rest} />
    </Fade>
    <Block width={112} height={78} />
  </View>
)

export const JobList = () => (
  <View style={styles.job}>
    <Fade style={styles.ends}>
      <Block width={SW(380)} height={12} />
      <Lines widths={[60]} style={styles.rest} />
    </Fade>
    <Line />
    <Fade style={styles.job}>
      <Block width={SW(420)} height={20} style={styles.end} />
    </Fade>
  </View>
)

export const NewsInfoPlaceholder = () => (
  <View style={styles.article}>
    <Lines widths={[100, 100]} height={20} />
    <Lines widths={[40, 80]} style={{ marginBottom: 10 }} />
    <Lines widths={Array(40).fill(100)} height={15} />
  </View>
)

export const IndexPlaceholder = () => (
  <View style={styles.home}>
    <Fade>
      <Line height={SW(300)} style={{ borderRadius: 10 }} />
      <View style={styles.grid}>
        {Array.from({ length: 10 }, (_, i) => (
          <View key={i} style={styles.cell}>
            <Circle size={SW(96)} />
          </View>
        ))}
      </View>
    </Fade>
    {[1, 2, 3, 4, 5].map((row) => (
      <ImageContentRight key={row} />
    ))}
  </View>
)

export const OrderPlaceholder = () => (
  <View style={styles.cards}>
    {[1, 2, 3, 4].map((card) => (
      <View key={card} style={styles.card}>
        <Fade style={styles.head}>
          <Circle size={SW(96)} />
          <Line width={40} />
          <Line width={20} style={styles.end} />
        </Fade>
        {ImageContentLeft()}
        <Fade style={styles.buttons}>
          <Block width={SW(132)} height={SH(44)} style={styles.button} />
          <Block width={SW(132)} height={SH(44)} style={styles.button} />
        </Fade>
      </View>
    ))}
  </View>
)

export const shoperPlaceholder = () => (
  <Fade>
    <View style={[styles.row, { marginVertical: 60 }]}>
      <Circle size={130} />
      <Lines widths={[30, 60]} height={30} style={styles.rest} />
    </View>
    <Lines widths={[200, 100, 150, 200, 200, 200].map(SW)} height={30} />
  </Fade>
)

const styles = StyleSheet.create({
  piece: { maxWidth: '100%', borderRadius: 8, backgroundColor: '#EEF1F4' },
  lines: { rowGap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 30 },
  rest: { flex: 1 },
  end: { marginLeft: 'auto' },
  ends: { flexDirection: 'row', columnGap: 30 },
  post: { rowGap: 30, marginTop: SW(30), marginHorizontal: SW(30) },
  pictures: { flexDirection: 'row', columnGap: SW(16) },
  picture: { flexShrink: 1 },
  news: { flexDirection: 'row', columnGap: 12, marginTop: 10 },
  job: { rowGap: 10, marginTop: 30 },
  article: { rowGap: 10, marginTop: 20, marginHorizontal: 10 },
  home: { rowGap: 30, marginTop: 20, marginHorizontal: SW(30) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 30 },
  cell: { alignItems: 'center', width: '20%', marginBottom: 30 },
  cards: { paddingTop: SW(20) },
  card: {
    rowGap: SW(24),
    marginBottom: SW(30),
    marginHorizontal: SW(30),
    padding: SW(30),
    paddingTop: 20,
    borderWidth: SW(1),
    borderColor: '#EEEFF3',
    borderRadius: 12,
    backgroundColor: color.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: SW(20) },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', columnGap: SW(30) },
  button: { borderRadius: 4 },
})
