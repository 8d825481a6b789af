/*
 * Loads one house together with a page of recommended ones in a single request, and shows the
 * house above that list. The kind picks the request from `HOUSES` and the wording from
 * `HOUSE_WORDS`; the resulting words feed both the detail and the poster, so the two tell the same
 * price and place. The foot stands outside the scrolled page and gets the same loaded house.
 */
import { View } from 'react-native'
import { positionNow, mayAskUnbidden, useFirstPosition } from '@/components/place/position'
import { useMissingPosition } from '@/components/place/usePosition'
import { usePagedList } from '@/hooks/usePagedList'
import { useCloseWhenGone, useScreen } from '@/hooks/useScreen'
import { CommonStyles } from '@/styles'
import { SharePaths } from '@/utils/SharePaths'
import { int, type Id } from '@/utils/values'
import { HOUSES } from '../codes'
import { HouseFoot } from '../components/HouseFoot'
import { HousePage } from '../components/HousePage'
import type { HouseDetailRecord } from './HouseDetailRecord'
import { HouseDetail } from './HouseDetail'
import { HOUSE_WORDS } from './houseWords'

interface Params {
  id: Id
  /** Its `HouseRouteKind`. Developments have a page of their own. */
  type: Id
  /** Of the share whose link was opened. */
  log_id?: Id
}

/** A home, a commercial property or a business to take over, above others of its kind. */
export default function HouseInfo({ id, type, log_id }: Params) {
  // The route may carry the kind as a text, but both maps are keyed by numbers.
  const kind = int(type)
  const house = usePagedList(
    async (page, limit) => {
      // The position is read anew for each request, so a refresh sends one that was not yet known
      // the first time.
      const asked = { id, log_id, page, limit, ...positionNow() }
      const answer = await HOUSES.get(kind)!.info<HouseDetailRecord>(asked)
      // The order matters: `list` starts empty and is replaced only if a `recommend_list` came, so
      // a house without one still gives a list. The house itself stays in `data`.
      return { ...answer, list: [], ...answer.data?.recommend_list }
    },
    [id, kind, log_id],
    { id: 'id', when: HOUSE_WORDS.has(kind) },
  )
  const { data } = house
  const isReady = house.beside.code === 200
  // Before a code of 200 there are no words, so the detail is not drawn and the poster gets
  // neither price nor place.
  const words = isReady ? HOUSE_WORDS.get(kind)?.(data) : undefined
  const isGone = useCloseWhenGone(house.code)
  const { replace } = useScreen()

  useMissingPosition(mayAskUnbidden) // without it there is no distance
  // The first request may have gone out without a position, so the house is loaded again for its
  // distance.
  useFirstPosition(house.refresh)

  return (
    <View style={CommonStyles.container}>
      <HousePage
        {...house}
        state={isGone ? 'loading' : house.state}
        kind={kind}
        open={(other) => replace('HouseInfo', { id: other.id, type })}
        lng={data.lng}
        lat={data.lat}
        agents={data.agent_list}
        houseMold={data.house_mold}
      >
        {words && <HouseDetail house={data} words={words} />}
      </HousePage>
      <HouseFoot
        id={id}
        kind={kind}
        isReady={isReady}
        house={house}
        share={{ des: data.desc, linkUrl: SharePaths.getPath(8, { id, type: kind }) }}
        poster={{
          price: words?.figures[0][0], // as the page tells it
          residential_quarters: words?.place,
          house_type_name: data.house_type_name,
          pay_way: data.pay_way,
        }}
        card={cardOf(data)}
      />
    </View>
  )
}

/** What a chat shows of it. */
const cardOf = (house: Partial<HouseDetailRecord>) =>
  Object.fromEntries(CARD_FIELDS.map((field) => [field, house[field]]))

/**
 * One list serves all kinds: a field that a kind lacks keeps its key in the card, with the value
 * undefined.
 */
const CARD_FIELDS = [
  'id',
  'title',
  'covers',
  'house_mold',
  'label_name',
  'house_type_name',
  'area',
  'orientation_name',
  'price',
  'unit_price',
  'publish_type_name',
  'lessee_way_name',
  'house_position',
  'street_name',
  'city_name',
  'region_name',
  'house_area',
  'average_price',
  'transfer_money',
  'house_rent',
] as const
