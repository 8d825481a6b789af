// What cards and pages are made of: the commonest pieces of the kit.
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { Text as Words } from '@/components/basics/Text'
import { card, Cut, DetailLabels, Gap, Labels, Line as Row, Pill, Tag as Label } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/**
 * The text says what should be seen: words that don't fit are dropped while both ends of the row
 * stay whole. The two-line case in `Line` joins it twice, because a single copy leaves less to cut
 * over two lines.
 */
const LONG = '这一行太长，放不下的字省略，左右两边保持完整'
/**
 * One element serves all three rows of `Line`. React allows that, since an element is only a
 * description and each place mounts its own.
 */
const sign = <Icon picture="/MoxAdvertise/user/themeDelIcon.png" width={32} />

/** By their role in `look`. */
export const Text = () => (
  <View style={card.column}>
    {Object.entries(look).map(([role, style]) => (
      <Words key={role} style={style}>
        {role} 澄溪市 12.50
      </Words>
    ))}
  </View>
)

/** `Gap` moves what follows to the right end, `Cut` gives way to its neighbours. */
export const Line = () => (
  <View style={card.column}>
    <Row>
      {sign}
      <Words style={look.cardTitle}>Line</Words>
      <Gap />
      <Words style={look.hint}>在 Gap 之后</Words>
    </Row>
    <Row>
      {sign}
      <Cut style={look.cardTitle}>Cut {LONG}</Cut>
      <Gap />
      <Words style={look.price}>¥12.50</Words>
    </Row>
    <Row>
      {sign}
      <Cut lines={2}>
        lines=2 {LONG}，{LONG}
      </Cut>
      <Label>Tag</Label>
    </Row>
  </View>
)

/**
 * From two to six characters long. Each list below puts its own name in front, so both get seven
 * texts and can be compared side by side.
 */
const TEXTS = ['五险一金', '包午餐', '班车', '可以预支工资', '每年体检一次', '节日福利']
/**
 * The kit's piece comes in as `Label` because this export takes the name `Tag`. The first label
 * has no style and shows the plain look; the next three lay one style from `card` over it.
 */
export const Tag = () => (
  <View style={card.column}>
    <Row>
      <Label>Tag</Label>
      <Label style={card.themeTag}>themeTag</Label>
      <Label style={card.orangeTag}>orangeTag</Label>
      <Label style={card.outlinedTag}>outlinedTag</Label>
      <Gap />
      <Pill>Pill</Pill>
    </Row>
    <Labels texts={['Labels', ...TEXTS]} />
    <DetailLabels texts={['DetailLabels', ...TEXTS]} />
  </View>
)

/** By their styles in `card`. */
export const Card = () => (
  <>
    <View style={card.row}>
      <Photo uri={location.origin + photo('牛肉面', 1)} style={styles.cover} />
      <View style={card.beside}>
        <Words style={look.cardTitle}>row</Words>
        <Cut lines={2}>beside {LONG}</Cut>
        <Words style={card.price}>price</Words>
      </View>
    </View>
    <View style={card.apart}>
      <Words style={look.cardTitle}>apart</Words>
    </View>
    <View style={styles.page}>
      <View style={[card.column, card.frame]}>
        <Row style={[card.hairline, styles.head]}>
          <Words style={look.cardTitle}>column, frame</Words>
          <Gap />
          <Words style={look.hint}>hairline</Words>
        </Row>
        <Cut>{LONG}</Cut>
      </View>
      <View style={[card.column, card.raised]}>
        <Words style={look.cardTitle}>column, raised</Words>
      </View>
    </View>
  </>
)

/**
 * Read only when a component draws, so it may stand below them. In the `Row` of `Card`, `head`
 * comes after `card.hairline` in the array, so its bottom padding wins over one set there.
 */
const styles = StyleSheet.create({
  cover: { width: SW(200), height: SW(150), borderRadius: SW(8) },
  head: { paddingBottom: SW(16) },
  page: { gap: SW(30), marginTop: SW(20), padding: SW(30), backgroundColor: color.white },
})
