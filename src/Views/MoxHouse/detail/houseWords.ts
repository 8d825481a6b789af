/*
 * Turns a house record into the labels, figures and facts that a page shows, with one function for
 * each kind in a map. A caller looks up the kind and passes the record; a kind that is not in the
 * map has no words. Homes and commercial properties share `placeAndSurvey`, while a business to
 * take over joins its place from two fields and tells its facts in a list of its own.
 */
import type { Fact } from '@/components/basics/DetailPart'
import { negotiable } from '@/components/cards/houseTexts'
import { joined } from '@/components/cards/listing'
import { color } from '@/styles'
import { HouseRouteKind } from '@/utils/numberings'
import { int, listOf, type Id } from '@/utils/values'
import type { HouseDetailRecord } from './HouseDetailRecord'

type House = Partial<HouseDetailRecord>

/**
 * The order of `figures` counts beyond the display: the value of the first one is also the price
 * on the poster.
 */
export interface HouseWords {
  /** Before the title. */
  mark?: { text: string; color: string }
  /** The three that matter most. */
  figures: [value: Id | undefined, label: string][]
  /**
   * Without it the page draws no line for the place, whatever `placeLabel` says.
   */
  place?: string
  placeLabel?: string
  /** Under their own heading, in two columns. */
  survey?: Fact[]
  /**
   * Shown in the head of the page, without a heading.
   */
  facts?: Fact[]
  hasFittings?: boolean
  /** It may have a floor plan. */
  hasPlan?: boolean
  /** Heads its description. */
  about: string
}

const ABOUT = '房源介绍'

/**
 * `parseFloat` reads the number a text begins with: '0.5万' gives 0.5, so the text is kept whole.
 * '0.00' gives 0, and an empty or missing price gives NaN, which is not above 0 either, so these
 * are told as 面议.
 */
const homePrice = ({ price }: House) => (parseFloat(String(price)) > 0 ? price : '面议')

/** What all have but a business to take over. */
const placeAndSurvey = ({ residential_quarters, survey }: House) => ({
  place: residential_quarters,
  placeLabel: '位置：',
  survey: listOf(survey).map(({ title_name, num_info }): Fact => [`${title_name}：`, num_info]),
})

/**
 * The comparison lets 0 through as '0个月', where a plain truth test would drop it. A missing count
 * gives false, which `joined` leaves out.
 */
const monthsOf = (count?: Id) => int(count) >= 0 && `${count}个月`

function leaseOf({ lease_term, fee_lease_term }: House) {
  const free = monthsOf(fee_lease_term)
  // 0 must be caught before `monthsOf`, which would tell it as no months instead of no end. A
  // lease of 0 with '3' free gives '不限·免租期3个月'; '19' with 0 free gives '19个月·免租期0个月'.
  return joined('·', int(lease_term) === 0 ? '不限' : monthsOf(lease_term), free && `免租期${free}`)
}

/** What a page says of a house, by its `HouseRouteKind`. */
export const HOUSE_WORDS = new Map<number, (house: House) => HouseWords>([
  [
    HouseRouteKind.secondHandHome,
    (house) => ({
      figures: [
        [homePrice(house), '价格'],
        [house.house_type_name, '户型'],
        [house.area, '面积'],
      ],
      ...placeAndSurvey(house),
      hasPlan: true,
      about: ABOUT,
    }),
  ],
  [
    HouseRouteKind.rental,
    (house) => ({
      figures: [
        [homePrice(house), '租金'],
        [house.house_type_name, '户型'],
        [house.renovation_name, '装修'],
      ],
      ...placeAndSurvey(house),
      hasFittings: true,
      about: '房源描述',
    }),
  ],
  [
    HouseRouteKind.commercial,
    (house) => {
      // An empty offer means that it is not known: the title gets no mark, the labels fall back to
      // 租金 and 单价, and no line of the survey is dropped.
      const { publish_type_name: offer = '' } = house
      // The survey is split off to be filtered below, where the title is compared with its '：',
      // since `placeAndSurvey` has already added it.
      const { survey, ...place } = placeAndSurvey(house)
      return {
        mark: offer ? { text: `出${offer}`, color: color.orange } : undefined,
        figures: [
          [negotiable(house.price), offer === '售' ? '售价' : '租金'],
          [house.unit_price, offer === '租' ? '日租金' : '单价'],
          [house.area, '面积'],
        ],
        ...place,
        survey: survey.filter(([title]) => !offer || title !== '底层楼高：'),
        about: ABOUT,
      }
    },
  ],
  [
    HouseRouteKind.transfer,
    (house) => ({
      mark: { text: '转让', color: color.blue_2 },
      figures: [
        [house.house_rent, '租金'],
        [house.transfer_money, '转让'],
        [house.house_area, '面积'],
      ],
      place: joined('', house.house_position, house.street_name),
      facts: [
        ['行业：', house.industry_name],
        ['类型：', house.house_type],
        ['楼层：', house.floor],
        [
          '规格：',
          joined(
            '、',
            house.width && `面宽${house.width}`,
            house.long && `进深${house.long}`,
            house.deep && `层高${house.deep}`,
          ),
        ],
        ['剩余租期：', leaseOf(house)],
        ['客流：', house.guest_flow],
        ['付款方式：', house.pay_way],
      ],
      hasFittings: true,
      about: ABOUT,
    }),
  ],
])
