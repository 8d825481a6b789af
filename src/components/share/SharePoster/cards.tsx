/*
 * Draws the contents of share posters, with a component for each kind of thing that can be shared.
 * Each reads its own fields from the record in `data` and arranges them with the pieces from
 * `parts`, so the cards have a common look but share no state. Kinds that come in variants are
 * exported as the arrays `house`, `news` and `professional`, whose order decides which card
 * belongs to which `typeSecond`.
 */
import { StyleSheet, View } from 'react-native'
import { settings } from '@/config/settings'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne } from '@/utils/values'
import { Text } from '../../basics/Text'
import { DeliveryOrderSection } from '../../lists/DeliveryOrderSection'
import { Icon } from '../../media/Picture'
import type { CardProps } from './kinds'
import { Avatar, Line, Owner, Photo, Pin, PlatformBadge, Price, Rest, Row, Tag, Title } from './parts'

/**
 * Heads both `SecondHand` and `Post`, so the records of both need the same three fields.
 */
const Author = ({ data }: CardProps) => (
  <Owner picture={data.user_pic}>
    <Line style={styles.name}>{data.user_name}</Line>
    <Line style={styles.date}>{data.publish_time}</Line>
  </Owner>
)

/**
 * Gives `false` for a record without the mark, which React renders as nothing, so `Job` and
 * `Release` can place it without a check of their own.
 */
const Certified = ({ data }: CardProps) =>
  isOne(data.is_attestation) && <Icon picture="/share/authentication.png" width={28} />

/**
 * `undefined` leaves the sign to `Price`, while an empty one takes it away: "120" goes the first
 * way. A record without a picture gets no `Photo` at all. A `publish_type` other than 1 is
 * labelled "求购".
 */
export const SecondHand = ({ data }: CardProps) => (
  <>
    <Author data={data} />
    {!!data.goods_pic && <Photo uri={data.goods_pic} />}
    <Title>{data.goods_desc}</Title>
    <Row style={styles.apart}>
      {/* It may be a word, such as "面议", which takes no sign. */}
      <Price sign={Number.isNaN(Number(data.goods_price)) ? '' : undefined}>{data.goods_price}</Price>
      <Tag>{isOne(data.publish_type) ? '出售' : '求购'}</Tag>
    </Row>
    <Pin place={data.address_info} />
  </>
)

/**
 * `benefits` is tested for being an array, since a missing value or a plain text has no `map` and
 * would break the whole poster.
 */
export function Job({ data }: CardProps) {
  // A record without a `job_type` counts as full-time, so the benefits and the company line
  // disappear only for a given type other than 1.
  const isFullTime = !data.job_type || isOne(data.job_type)
  // Missing parts are dropped before joining, which avoids stray separators: without a scale the
  // line reads "A | C", not "A |  | C".
  const company = [data.company_quailty, data.company_scale, data.company_trade].filter(Boolean)
  return (
    <>
      <Text style={look.title}>{data.job_name}</Text>
      <Text style={look.price}>{data.money_area}</Text>
      {isFullTime && Array.isArray(data.benefits) && (
        <Row style={styles.tags}>
          {data.benefits.map((benefit, i) => (
            <Tag key={i}>{benefit}</Tag>
          ))}
        </Row>
      )}
      <Row style={styles.section}>
        <Line lines={2} style={styles.name}>
          {data.company_name}
        </Line>
        <Certified data={data} />
      </Row>
      {isFullTime && <Text style={look.time}>{company.join(' | ')}</Text>}
    </>
  )
}

/**
 * The keys of the object serve both as labels and as React keys, so they must differ from each
 * other. The counters appear in the order written here, because objects keep the insertion order
 * of such keys.
 */
const Agency = ({ data }: CardProps) => (
  <>
    <Row style={styles.wide}>
      <Photo uri={data.logo} width={168} height={112} />
      <Rest style={styles.lines}>
        <Title>{data.name}</Title>
        <Row>
          <Icon picture="/share/phone.png" width={22} />
          <Line style={styles.small}>{data.phone}</Line>
        </Row>
        <Line lines={2} style={styles.small}>
          主营：{data.business_area}
        </Line>
      </Rest>
    </Row>
    <Pin place={data.address_info} />
    <Row style={[styles.section, styles.counters]}>
      {Object.entries({ 经纪人: data.agent_num, 房源: data.house_num, 累计服务次数: data.service_num }).map(
        ([name, count]) => (
          <View key={name} style={styles.counter}>
            <Text style={look.title}>{count}</Text>
            <Text style={look.time}>{name}</Text>
          </View>
        ),
      )}
    </Row>
  </>
)

/**
 * For a `house_type` of 6 the way of paying replaces the price, with its label passed as the sign.
 * Otherwise `parseFloat` reads the leading number, so "3000元/月" keeps the sign, though `Number`
 * would make it NaN; "面议" and "0" fail the comparison and go without. When there is no quarter,
 * `Pin` gets the empty value instead of a label with nothing behind it.
 */
const Listing = ({ data }: CardProps) => (
  <>
    <Row>
      <Avatar uri={data.logo} />
      <Line style={styles.name}>{data.name}</Line>
      <Icon picture="/share/member.png" width={30} height={24} />
      <Icon picture="/share/identity.png" width={30} height={24} />
    </Row>
    {!!data.covers && <Photo uri={data.covers} />}
    <Title>
      {data.residential_quarters} {data.house_type_name}
    </Title>
    {int(data.house_type) === 6 ? (
      <Price sign="付款方式：">{data.pay_way}</Price>
    ) : (
      <Price sign={parseFloat(String(data.price)) > 0 ? undefined : ''}>{data.price}</Price>
    )}
    <Pin place={data.residential_quarters && `  小区：${data.residential_quarters}`} />
  </>
)

/**
 * The `sign` given here replaces the usual one as a whole, which is why it contains both the word
 * and the currency.
 */
export const HomeService = ({ data }: CardProps) => (
  <>
    <Owner picture={data.shop_logo}>
      <Line lines={2} style={styles.name}>
        {data.shop_name}
      </Line>
    </Owner>
    <Photo uri={data.cover_pic} />
    <Title>{data.service_name}</Title>
    <Price sign="售¥">{data.goods_price}</Price>
    <Pin place={data.shop_address} />
  </>
)

export const Post = ({ data }: CardProps) => (
  <>
    <Author data={data} />
    {!!data.discuss_pic && <Photo uri={data.discuss_pic} />}
    <Title>{data.discuss_desc}</Title>
    <Pin place={data.publish_address} />
  </>
)

/**
 * A `wares_type` of 4 leaves the price out; the rest of the card stays the same.
 */
export const Goods = ({ data }: CardProps) => (
  <>
    <Owner picture={data.shop_logo}>
      <Line lines={3} style={styles.name}>
        {data.shop_name}
      </Line>
    </Owner>
    <Photo uri={data.cover_pic} />
    <Title>{data.goods_name}</Title>
    {int(data.wares_type) !== 4 && <Price sign="售¥">{data.goods_price}</Price>}
  </>
)

/**
 * `typeSecond` is compared strictly, so it has to arrive as a number for the tag to show.
 * `DeliveryOrderSection` receives the whole record, which must therefore also have the fields that
 * the section reads.
 */
export const Errand = ({ data, typeSecond }: CardProps) => (
  <>
    <Owner>
      <Row>{typeSecond === 2 && <Tag>帮送</Tag>}</Row>
    </Owner>
    <View style={styles.order}>
      <DeliveryOrderSection content={data} hideMap disablePhone />
    </View>
    <Text style={look.time}>发布时间：{data.publish_time}</Text>
  </>
)

/**
 * The count is nested in the outer `Text`, so it runs on in the same line and keeps that text's
 * size while changing weight and colour.
 */
export const Activity = ({ data }: CardProps) => (
  <>
    <Owner />
    <Photo uri={data.share_cover} />
    <Title>{data.activity_name}</Title>
    <Row>
      <Rest>
        <Text style={look.time}>{data.start_end_time}</Text>
      </Rest>
      <Text style={look.time}>
        累计参与<Text style={styles.count}>{data.join_num}</Text>
      </Text>
    </Row>
  </>
)

/**
 * Without an author the date is the only child of its row, and `space-between` then puts it at the
 * start instead of the end.
 */
const Article = ({ data }: CardProps) => (
  <>
    <Owner>
      <Line style={styles.name}>{data.platform_name}</Line>
    </Owner>
    <Text style={[look.title, styles.headline]}>{data.title}</Text>
    <Row style={styles.apart}>
      {!!data.author && <Line style={look.time}>作者：{data.author}</Line>}
      <Text style={look.time}>{data.publish_time}</Text>
    </Row>
  </>
)

const Release = ({ data }: CardProps) => (
  <>
    <Owner />
    <Row>
      <Avatar uri={data.user_pic} />
      <Line style={styles.name}>{data.user_name}</Line>
      <Certified data={data} />
    </Row>
    <Text style={[look.title, styles.headline]}>{data.title}</Text>
    <Text style={look.time}>{data.publish_time}</Text>
  </>
)

/**
 * The place comes from the settings and not from the record, so it is the same on all posters of
 * this kind.
 */
const Consulting = ({ data }: CardProps) => (
  <>
    <Owner>
      <Row>
        {!!data.user_pic && <Avatar uri={data.user_pic} size={40} />}
        <Line style={styles.name}>
          {data.classify_name}：{data.user_name}
        </Line>
      </Row>
    </Owner>
    <Photo uri={data.cover_pic} />
    <Title>{data.title}</Title>
    <Price>{data.goods_price}</Price>
    <Pin place={settings.homeRegion} />
  </>
)

/**
 * The badge takes nothing from the record and appears for every expert, unlike `Certified`, which
 * depends on `is_attestation`.
 */
const Expert = ({ data }: CardProps) => (
  <>
    <Row style={styles.wide}>
      <Photo uri={data.expert_cover} width={128} height={144} />
      <Rest style={styles.lines}>
        <Row style={styles.tags}>
          <Line style={look.heading}>{data.expert_name}</Line>
          <Tag>执业{data.employment_name}</Tag>
        </Row>
        <Line lines={2} style={styles.small}>
          专业：{data.major_name}
        </Line>
        <Row>
          <PlatformBadge />
        </Row>
      </Rest>
    </Row>
    <Line lines={3} style={[look.secondary, styles.reading]}>
      {data.expert_detail}
    </Line>
  </>
)

const Development = ({ data }: CardProps) => (
  <>
    <Owner />
    <Photo uri={data.cover_pic} />
    <Title lines={1}>{data.service_name}</Title>
    <Price>{data.service_price}</Price>
  </>
)

/** By the `typeSecond` of the data, which counts from 1. */
export const house = [Agency, Listing]
/**
 * The index is `typeSecond` minus 1: 1 gives `Article`, 2 gives `Release`. Reordering the entries
 * would put records on the wrong card.
 */
export const news = [Article, Release]
/**
 * The only one of the three arrays with a card for a `typeSecond` of 3, `Development`.
 */
export const professional = [Consulting, Expert, Development]

/**
 * `section` has its margin outside the border and its padding inside, so the dividing line stands
 * SW(8) below what comes before and SW(16) above its own content.
 */
const styles = StyleSheet.create({
  name: { fontSize: ST(24), fontWeight: '700', color: color.textGrayColor },
  date: { fontSize: ST(18), color: color.textGrayColorTwo },
  small: { fontSize: ST(22), color: color.textGrayColorFirst },
  count: { fontWeight: '700', color: color.orange },
  headline: { marginVertical: SW(12), lineHeight: ST(52) },
  reading: { lineHeight: ST(38) },
  // The section brings a padding of its own.
  order: { marginHorizontal: -SW(16) },
  apart: { justifyContent: 'space-between' },
  wide: { columnGap: SW(16) },
  lines: { rowGap: SW(6) },
  tags: { flexWrap: 'wrap', rowGap: SW(8) },
  section: { marginTop: SW(8), paddingTop: SW(16), borderTopWidth: 1, borderColor: color.borderBottomColor },
  counters: { justifyContent: 'space-around' },
  counter: { alignItems: 'center' },
})
