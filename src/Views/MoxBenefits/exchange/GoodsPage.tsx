/*
 * Draws the page that `ActivityGoodsInfo` and `BenefitsGoodDetail` share: pictures, name, short
 * facts, a notice and a description, with one button below. It loads nothing itself. The caller
 * hands over its whole load result and decides on the facts, the notice's heading and what the
 * button does.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { DetailBar } from '@/components/bars/DetailBar'
import { Page } from '@/components/basics/Page'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Section } from '@/components/basics/Section'
import { Text } from '@/components/basics/Text'
import type { JoinedButton } from '@/components/buttons/JoinedButtons'
import { ImageSwiper } from '@/components/media/ImageSwiper'
import { RichTextView } from '@/components/media/RichTextView'
import { CommonStyles, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/** What is exchanged for points, or an activity gives. */
export interface WelfareGoods {
  goods_name?: string
  banner_pic?: string[]
  /** A `Way`. */
  goods_type?: Id
  /**
   * Drawn as plain text, while `goods_desc` goes through `RichTextView`. Either section is left
   * out, heading and all, when its text is missing or empty.
   */
  change_notice?: string
  goods_desc?: string
}

interface Props {
  /** As `useLoad` tells it. */
  loaded: ComponentProps<typeof Page> & { data: WelfareGoods }
  /** How the user gets it, and the like. */
  facts: (string | undefined)[]
  /** The heading of what is to be heeded. */
  notice: string
  /**
   * It may come without `onPress`, as from `ActivityGoodsInfo` for a prize already claimed.
   */
  button: JoinedButton
}

/**
 * What remains of `loaded` without `data` goes to `Page`, and its state also holds the button back
 * until the goods are there. Empty facts are dropped: an undefined way, a stock and a count give
 * two texts. Each text is its own key, so no two facts may read the same.
 */
export const GoodsPage = ({ loaded: { data: goods, ...page }, facts, notice, button }: Props) => (
  <View style={CommonStyles.container}>
    <Page {...page} skeleton={<Skeleton />}>
      <ImageSwiper swiperList={goods.banner_pic} />
      <View style={styles.head}>
        <Text style={look.title}>{goods.goods_name}</Text>
        <View style={styles.facts}>
          {facts.filter(Boolean).map((fact) => (
            <Text key={fact} style={look.hint}>
              {fact}
            </Text>
          ))}
        </View>
      </View>
      {!!goods.change_notice && (
        <Section title={notice}>
          <Text style={[look.secondary, styles.notice]}>{goods.change_notice}</Text>
        </Section>
      )}
      {!!goods.goods_desc && (
        <Section title="产品详情">
          <RichTextView richText={goods.goods_desc} isHeight />
        </Section>
      )}
    </Page>
    {page.state === 'ready' && <DetailBar buttons={[button]} />}
  </View>
)

/**
 * Follows the order of the real page, pictures first and then two blocks of text, so that little
 * moves when the goods arrive.
 */
const Skeleton = () => (
  <>
    <ImgContent width={750} height={592} />
    <View style={styles.skeleton}>
      <Paragraph widths={[80, 50]} />
      <Paragraph widths={[30, 100, 60]} />
    </View>
  </>
)

const styles = StyleSheet.create({
  head: { gap: SW(16), padding: SW(30) },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(40), rowGap: SW(10) },
  notice: { paddingHorizontal: SW(30), paddingBottom: SW(30), lineHeight: ST(40) },
  skeleton: { gap: SW(60), padding: SW(30) },
})
