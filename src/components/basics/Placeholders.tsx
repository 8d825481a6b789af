import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pulse } from '@/platform/Pulse'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

// What stands in for content that is still loading. Widths of lines are percentages.

interface Piece {
  style?: StyleProp<ViewStyle>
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

export const ImageContentLeft = ({ left }: { left?: number }) => (
  <Pulse style={[styles.row, { marginLeft: left }]}>
    <Block width={60} />
    <Lines widths={left === undefined ? [80, 100, 30] : [50, 70, 30]} style={styles.rest} />
  </Pulse>
)

export const ImageContentRight = () => (
  <Pulse style={styles.row}>
    <Lines widths={[80, 100, 30]} style={styles.rest} />
    <Block width={60} />
  </Pulse>
)

/** `size` and `top` in points. */
export const ImageContentTop = ({ size, width, top }: { size: number; width: number; top?: number }) => (
  <View>
    <Block width={size} />
    <Line width={width} style={{ marginTop: top }} />
  </View>
)

interface Picture {
  width: number
  height: number
  radius?: number
  left?: number
}

/** All in design units. */
export const ImgContent = ({ width, height, radius = 0, left = 0 }: Picture) => (
  <Pulse style={{ marginLeft: left && SW(left) }}>
    <Block width={SW(width)} height={SW(height)} style={{ borderRadius: radius && SW(radius) }} />
  </Pulse>
)

/** Its margins in points. */
export const PlaceholderLine = ({ width, left, right }: { width?: number; left?: number; right?: number }) => (
  <Pulse style={{ marginLeft: left, marginRight: right }}>
    <Line width={width} />
  </Pulse>
)

export const Paragraph = ({ widths }: { widths: number[] }) => (
  <Pulse>
    <Lines widths={widths} />
  </Pulse>
)

export const GroupDiscussPlaceholder = () => (
  <View style={styles.post}>
    <Pulse style={styles.row}>
      <Block width={60} />
      <Lines widths={[50, 70]} style={styles.rest} />
    </Pulse>
    <View style={styles.pictures}>
      {[1, 2, 3].map((picture) => (
        <Block key={picture} width={120} style={styles.picture} />
      ))}
    </View>
    <Line width={80} />
  </View>
)

/** What somebody wrote: a post, a comment. */
export const RemarkPlaceholder = () => (
  <Pulse style={styles.remark}>
    <View style={styles.author}>
      <Circle size={SW(72)} />
      <Lines widths={[30, 20]} style={styles.rest} />
    </View>
    <Lines widths={[100, 100, 60]} />
  </Pulse>
)

/** A `NewsItemCard`, with its picture on the same side. */
export const NewsItemPlaceholder = ({ imagePosi }: { imagePosi?: 'left' }) => (
  <Pulse style={[styles.news, { flexDirection: imagePosi ? 'row-reverse' : 'row' }]}>
    <Lines widths={[100, 40]} style={styles.rest} />
    <Block width={SW(224)} height={SW(156)} />
  </Pulse>
)

export const JobList = () => (
  <View style={styles.job}>
    <Pulse style={styles.ends}>
      <Block width={SW(380)} height={12} />
      <Lines widths={[60]} style={styles.rest} />
    </Pulse>
    <Line />
    <Pulse style={styles.job}>
      <Block width={SW(420)} height={20} style={styles.end} />
    </Pulse>
  </View>
)

/** Paragraphs, in the margins of a rich text. */
export const NewsInfoPlaceholder = () => (
  <Pulse style={styles.article}>
    {[60, 30, 80, 50, 70].map((last, i) => (
      <Lines key={i} widths={[100, 100, 100, last]} />
    ))}
  </Pulse>
)

/** The picture at the head of a detail, `height` in design units, and what stands below it. */
export const DetailPlaceholder = ({ height = 750 }) => (
  <>
    <ImgContent width={750} height={height} />
    <Pulse style={styles.detail}>
      <Lines widths={[30, 90, 60]} />
      <Lines widths={[100, 100, 40]} />
    </Pulse>
  </>
)

/** The rows of a form, in a page's margins. */
export const FormPlaceholder = () => (
  <Pulse>
    {[30, 50, 40, 30, 60].map((value, i) => (
      <View key={i} style={styles.field}>
        <Line width={15} />
        <Line width={value} />
      </View>
    ))}
  </Pulse>
)

/** In the sizes of a feed's banner and grid. An open platform's page is grey, with white cards. */
export const IndexPlaceholder = ({ isOpenPlatform = false } = {}) => (
  <View style={[styles.home, isOpenPlatform && styles.openHome]}>
    <Pulse>
      <Line height={SW(isOpenPlatform ? 200 : 320)} style={[{ borderRadius: 10 }, isOpenPlatform && styles.white]} />
      <View style={[styles.grid, isOpenPlatform ? [styles.white, styles.openGrid] : styles.regionalGrid]}>
        {Array.from({ length: 10 }, (_, i) => (
          <View key={i} style={styles.cell}>
            <Circle size={SW(isOpenPlatform ? 60 : 96)} />
            <Line width={56} height={SW(22)} />
          </View>
        ))}
      </View>
    </Pulse>
    <View style={[styles.rows, isOpenPlatform && [styles.white, { padding: SW(30) }]]}>
      {[1, 2, 3, 4, 5].map((row) => (
        <ImageContentRight key={row} />
      ))}
    </View>
  </View>
)

export const OrderPlaceholder = () => (
  <View style={styles.cards}>
    {[1, 2, 3, 4].map((card) => (
      <View key={card} style={styles.card}>
        <Pulse style={styles.head}>
          <Circle size={SW(96)} />
          <Line width={40} />
          <Line width={20} style={styles.end} />
        </Pulse>
        <ImageContentLeft />
        <Pulse style={styles.buttons}>
          <Block width={SW(132)} height={SH(44)} style={styles.button} />
          <Block width={SW(132)} height={SH(44)} style={styles.button} />
        </Pulse>
      </View>
    ))}
  </View>
)

export const ShoperPlaceholder = () => (
  <Pulse>
    <View style={[styles.row, { marginVertical: 60 }]}>
      <Circle size={130} />
      <Lines widths={[30, 60]} height={30} style={styles.rest} />
    </View>
    <Lines widths={[200, 100, 150, 200, 200, 200].map(SW)} height={30} />
  </Pulse>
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
  news: { alignItems: 'flex-start', gap: SW(24), marginTop: SW(24), marginHorizontal: SW(30) },
  job: { rowGap: 10, marginTop: 30 },
  remark: { rowGap: SW(24), padding: SW(30) },
  author: { flexDirection: 'row', alignItems: 'center', columnGap: SW(18) },
  article: { rowGap: 24, marginTop: 16, marginHorizontal: '5%' },
  detail: { gap: SW(60), padding: SW(30) },
  field: { ...CommonStyles.borderLine_1px, flexDirection: 'row', alignItems: 'center', columnGap: 30, height: SH(84) },
  home: { rowGap: SW(34), marginHorizontal: SW(30) },
  openHome: { rowGap: SW(20) },
  white: { borderRadius: SW(16), backgroundColor: color.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  regionalGrid: { rowGap: SW(26), marginTop: SW(28), marginHorizontal: -SW(18) },
  openGrid: { rowGap: SW(42), marginTop: SW(20), paddingTop: SW(30), paddingBottom: SW(36) },
  cell: { alignItems: 'center', width: '20%', rowGap: SW(16) },
  rows: { rowGap: 30 },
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
