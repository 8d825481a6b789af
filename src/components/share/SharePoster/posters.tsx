/*
 * Composes the picture that SharePoster captures, from a kind and its data. Most kinds share one
 * frame: layoutOf picks a background, a card and the variations, and Poster sets the card on white
 * paper above a band with the instructions and the QR code. Coupons and shopkeepers have designs
 * of their own and bypass that table. Header, Footer and CouponGift take the sharer from the
 * Loaded context and leave the place out until the profile is there, so a poster can be drawn
 * before the requests have answered.
 */
import { use, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppConfig } from '@/config/AppConfig'
import { t } from '@/i18n'
import { Image } from '@/platform/Image'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne } from '@/utils/values'
import { Text } from '../../basics/Text'
import { Icon } from '../../media/Picture'
import * as cards from './cards'
import { PosterKind, type CardProps, type Kind } from './kinds'
import { Avatar, Line, Loaded, Photo, PlatformBadge, QrCode, Rest, Row } from './parts'

/**
 * `ground` is a file name without folder or ending: 'Mox2' becomes /share/Mox2.png in Poster.
 * Without a `Card` the paper holds only the band with the code.
 */
interface Layout {
  ground: string
  Card?: ComponentType<CardProps>
  /** Logo, sharer and slogan stand below the card, not above. */
  hasFooter?: boolean
  /** The platform stands beside a smaller code. */
  hasBadge?: boolean
}

/**
 * Two values named `typeSecond` meet here and must not be mixed up. The poster's own chooses the
 * background, and decides whether an errand has a card; the one in the data chooses the card of a
 * house, a piece of news or a professional. That one counts from 1 and the lists from 0, so 2
 * reads index 1. A number beyond the list gives undefined, which leaves the card out but keeps the
 * frame. Coupon and shopkeeper match no case and give undefined.
 */
function layoutOf(type: Kind, { data, typeSecond }: CardProps): Layout | undefined {
  const second = int(data.typeSecond) - 1
  switch (type) {
    case PosterKind.secondHand:
      return { ground: typeSecond === 2 ? 'secondaryMarketOne' : 'secondaryMarketTwo', Card: cards.SecondHand }
    case PosterKind.job:
      return { ground: 'Mox2', Card: cards.Job, hasBadge: true }
    case PosterKind.house:
      return { ground: typeSecond === 1 ? 'hose31' : 'hose32', Card: cards.house[second], hasBadge: true }
    case PosterKind.homeService:
      return { ground: 'MoxHome', Card: cards.HomeService }
    case PosterKind.post:
      return { ground: 'Mox6', Card: cards.Post, hasFooter: true }
    case PosterKind.goods:
      return { ground: 'LocalCommerce', Card: cards.Goods }
    case PosterKind.errand:
      return { ground: 'Mox82', Card: typeSecond === 1 || typeSecond === 2 ? cards.Errand : undefined, hasFooter: true }
    case PosterKind.activity:
      return { ground: 'Mox11', Card: cards.Activity }
    case PosterKind.news:
      return { ground: 'LocalInformation', Card: cards.news[second], hasFooter: true }
    case PosterKind.professional:
      return { ground: typeSecond === 2 ? 'Mox122' : 'Mox121', Card: cards.professional[second] }
  }
}

/** The picture that is saved. */
export function Poster({ type, ...props }: CardProps & { type: Kind }) {
  // These two must be caught before layoutOf, which has no entry for them and would leave the
  // poster blank.
  if (type === PosterKind.coupon) return <CouponGift {...props} />
  if (type === PosterKind.shopkeeper) return <ShopkeeperCard {...props} />
  const layout = layoutOf(type, props)
  // A number outside the known kinds, possible at run time despite the type, draws nothing instead
  // of failing on the destructuring below.
  if (!layout) return null
  const { ground, Card, hasFooter, hasBadge } = layout
  return (
    <Ground picture={`/share/${ground}.png`} style={styles.ground}>
      {!hasFooter && <Header />}
      <View style={[styles.paper, hasFooter && styles.squareBelow]}>
        {Card && (
          <View style={styles.card}>
            <Card {...props} />
          </View>
        )}
        <Row style={styles.band}>
          <Rest style={styles.steps}>
            {hasBadge ? <PlatformBadge /> : <Icon picture="/share/comma.png" width={40} height={34} />}
            <Text style={styles.step}>1、保存图片到相册</Text>
            <Text style={styles.step}>2、微信识别二维码</Text>
          </Rest>
          <QrCode size={hasBadge ? 112 : 160} />
        </Row>
      </View>
      {hasFooter && <Footer />}
    </Ground>
  )
}

/**
 * The picture comes first and fills the box, so the children are drawn over it. It lies outside
 * the layout: the size comes from `style` and the children alone, and the background colour in
 * `style` shows until the picture has loaded.
 */
const Ground = ({ picture, style, children }: { picture: string; style: object; children: ReactNode }) => (
  <View style={style}>
    <Image uri={AppConfig.rootImg + picture} style={StyleSheet.absoluteFill} />
    {children}
  </View>
)

const Logo = () => <Icon picture="/share/logoOne.png" width={140} height={44} />
const Slogan = () => <Text style={styles.slogan}>“Ovani”让本地生活更方便</Text>

/**
 * The row has a fixed height of 64, and the tab needs 5 + 52 + 5 = 62, so the sharer's arrival
 * does not move the slogan or the card. A long name is cut, since both the tab and its text column
 * may shrink.
 */
function Header() {
  const { sharer } = use(Loaded)
  return (
    <>
      <Row style={styles.brand}>
        <Logo />
        {sharer && (
          <Row style={styles.tab}>
            <Avatar uri={sharer.user_pic} size={52} />
            <View style={styles.shrinks}>
              <Line style={styles.sharer}>{sharer.user_name}</Line>
              <Text style={styles.recommends}>为您推荐</Text>
            </View>
          </Row>
        )}
      </Row>
      <Slogan />
    </>
  )
}

/**
 * The mirror of Header: the slogan comes first, next to the paper, and the row with logo and
 * sharer closes the poster.
 */
function Footer() {
  const { sharer } = use(Loaded)
  return (
    <>
      <Slogan />
      <Row style={styles.brand}>
        <Logo />
        {sharer && (
          <Row style={styles.shrinks}>
            <Avatar uri={sharer.user_pic} size={48} />
            <Line style={styles.sharer}>{sharer.user_name}</Line>
          </Row>
        )}
      </Row>
    </>
  )
}

/**
 * Indexed by `coupon_range_type` less one: 1 gives the first text, 3 the last, and any other
 * number gives undefined, which leaves the place empty.
 */
const RANGES = ['所有商品可用', '部分分类可用', '部分商品可用']

/**
 * The terms follow from two numbers. A `condition_type` of 1 asks for a sum, so a
 * `condition_money` of 50 reads 满50元可用; any other value asks for a number of items from
 * `condition_num`. A missing amount is shown as 0. Likewise a `coupon_type` of 1 puts the 'yuan'
 * word behind the value, and the rest get the 'fracture' word. Only the giver's block waits for
 * the profile; the coupon and the code keep their places without it.
 */
function CouponGift({ data }: CardProps) {
  const { sharer } = use(Loaded)
  return (
    <Ground picture="/moxBenefits/active/shareCouponBg.png" style={gift.ground}>
      <View style={gift.card}>
        {sharer && (
          <View style={gift.giver}>
            <View style={gift.ring}>
              <Avatar uri={sharer.user_pic} size={120} />
            </View>
            <Line style={look.secondary}>{sharer.user_name}</Line>
            <Text style={look.title}>送你一张优惠券</Text>
          </View>
        )}
        <Ground picture="/moxBenefits/active/couponBg2.png" style={gift.coupon}>
          <Rest style={gift.terms}>
            <Line style={[look.price, gift.amount]}>
              {data.coupon_money}
              <Text style={gift.unit}>{t(isOne(data.coupon_type) ? 'yuan' : 'fracture')}</Text>
            </Line>
            <Text style={look.secondary}>
              {isOne(data.condition_type)
                ? `满${data.condition_money ?? 0}元可用`
                : `满${data.condition_num ?? 0}件可用`}
            </Text>
            <Text style={look.time}>
              {data.use_start_time} - {data.use_end_time}
            </Text>
          </Rest>
          <Text style={gift.range}>{RANGES[int(data.coupon_range_type) - 1]}</Text>
        </Ground>
        <View style={gift.code}>
          <QrCode size={112} />
          <Text style={look.secondary}>扫码领取</Text>
        </View>
      </View>
    </Ground>
  )
}

/** Its `children` stand at its foot. */
export const ShopkeeperCard = ({ data, children }: CardProps & { children?: ReactNode }) => (
  <View style={keeper.card}>
    <Photo uri={data.background_cover} width={646} height={676} style={keeper.cover} />
    <Row style={keeper.pill}>
      <Avatar uri={data.user_pic} />
      <Line style={[look.cardTitle, keeper.name]}>{data.username}</Line>
    </Row>
    <Row style={keeper.platform}>
      <Photo uri={data.logo} width={156} height={156} style={keeper.logo} />
      <Rest style={keeper.words}>
        <Text style={look.heading}>{data.platform_name}</Text>
        <Text style={look.secondary}>{data.content}</Text>
      </Rest>
    </Row>
    {children}
  </View>
)

/**
 * The widths depend on each other. A Photo is 442 wide by default, and the card's margins add 16
 * on either side, which makes the paper 474, the same as the `brand` row, so their edges line up.
 * On the ground of 514 that leaves 20 at each side. Changing one of these means changing the
 * others.
 */
const styles = StyleSheet.create({
  // Coloured, so that the white texts can be read before the picture has come.
  ground: {
    width: SW(514),
    minHeight: SW(720),
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: SW(16),
    paddingVertical: SW(24),
    backgroundColor: '#0A97B4',
  },
  brand: { width: SW(474), height: SW(64), justifyContent: 'space-between' },
  tab: {
    flexShrink: 1,
    padding: SW(5),
    paddingRight: SW(20),
    borderRadius: SW(40),
    backgroundColor: 'rgba(255, 255, 255, 0.22)',
  },
  shrinks: { flexShrink: 1 },
  sharer: { fontSize: ST(20), fontWeight: '700', color: color.white },
  recommends: { fontSize: ST(16), color: color.white },
  slogan: { fontSize: ST(30), fontWeight: '700', letterSpacing: 1, color: color.white },
  paper: { width: SW(442) + 2 * SW(16), borderRadius: SW(20), backgroundColor: color.white },
  squareBelow: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  card: {
    rowGap: SW(10),
    marginHorizontal: SW(16),
    paddingVertical: SW(16),
    borderBottomWidth: 1,
    borderColor: color.borderBottomColor,
  },
  band: { padding: SW(16) },
  steps: { alignItems: 'flex-start', rowGap: SW(6) },
  step: { fontSize: ST(22), color: color.textGrayColorFirst },
})

/**
 * The giver's negative margin lifts the avatar half out of the card: the ring is 120 + 2 × 6 = 132
 * high and starts at 30 − 96 = −66, so its middle lies on the card's upper edge. The ground's top
 * padding of 130 leaves room for those 66.
 */
const gift = StyleSheet.create({
  ground: { width: SW(600), padding: SW(40), paddingTop: SW(130), paddingBottom: SW(60), backgroundColor: '#E5352B' },
  card: { rowGap: SW(36), padding: SW(30), borderRadius: SW(24), backgroundColor: color.white },
  giver: { alignItems: 'center', rowGap: SW(8), marginTop: -SW(96) },
  ring: { padding: SW(6), borderRadius: SW(70), backgroundColor: color.white },
  coupon: { flexDirection: 'row', alignItems: 'center', minHeight: SW(200), borderRadius: SW(16), overflow: 'hidden' },
  terms: { rowGap: SW(4), paddingVertical: SW(16), paddingLeft: SW(28) },
  amount: { fontSize: ST(64) },
  unit: { fontSize: ST(26) },
  range: {
    width: '26%',
    paddingHorizontal: SW(24),
    fontSize: ST(24),
    fontWeight: '700',
    textAlign: 'center',
    color: color.white,
  },
  code: { alignItems: 'center', rowGap: SW(10) },
})

/**
 * With its margins the card takes 646 + 2 × 24 = 694, more than the usual frame of 660, which is
 * why SharePoster widens the frame for this kind. The cover has the card's full width and rounds
 * only its upper corners to match; the pill floats over it.
 */
const keeper = StyleSheet.create({
  // The margin keeps the shadow within the saved picture.
  card: {
    width: SW(646),
    margin: SW(24),
    borderRadius: SW(24),
    backgroundColor: color.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.16)',
  },
  cover: { borderRadius: SW(24), borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  pill: {
    position: 'absolute',
    top: SW(24),
    left: SW(24),
    maxWidth: SW(480),
    padding: SW(6),
    paddingRight: SW(24),
    borderRadius: SW(40),
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  name: { color: color.white },
  logo: { backgroundColor: color.white },
  platform: { columnGap: SW(24), padding: SW(24) },
  words: { rowGap: SW(10) },
})
