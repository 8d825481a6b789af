import { View } from 'react-native'
import { DetailSkeleton } from '../../../components/basics/DetailPart'
import { ImgContent } from '../../../components/basics/Placeholders'
import { positionNow, mayAskUnbidden, useFirstPosition } from '../../../components/place/position'
import { useMissingPosition } from '../../../components/place/usePosition'
import type { ShareRecord } from '../../../components/share/prepareShare'
import { PosterKind } from '../../../components/share/SharePoster/kinds'
import { usePagedList } from '../../../hooks/usePagedList'
import { useCloseWhenGone, useScreen } from '../../../hooks/useScreen'
import { CommonStyles } from '../../../styles'
import { convert, HouseRouteKind, ShareTokenModule } from '../../../utils/numberings'
import { SharePaths } from '../../../utils/SharePaths'
import { int, type Id } from '../../../utils/values'
import { HOUSES } from '../codes'
import { HouseFoot } from '../components/HouseFoot'
import { HouseRows } from '../components/HouseRows'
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
  const kind = int(type)
  const house = usePagedList(
    async (page, limit) => {
      const asked = { id, log_id, page, limit, ...positionNow() }
      const answer = await HOUSES.get(kind)!.info<HouseDetailRecord>(asked)
      return { ...answer, list: [], ...answer.data?.recommend_list }
    },
    [id, kind, log_id],
    { id: 'id', when: HOUSE_WORDS.has(kind), onReturn: true }, // who came back may have signed in, or collected it elsewhere
  )
  const isReady = house.beside.code === 200
  const words = isReady ? HOUSE_WORDS.get(kind)?.(house.data) : undefined
  const isGone = useCloseWhenGone(house.code)
  const { replace } = useScreen()

  useMissingPosition(mayAskUnbidden) // without it there is no distance
  useFirstPosition(house.refresh)

  const state = isGone ? 'loading' : house.state
  return (
    <View style={CommonStyles.container}>
      <HouseRows
        {...house}
        state={state}
        kind={kind}
        open={(other) => replace('HouseInfo', { id: other.id, type })}
        ListHeaderComponent={
          words ? (
            <HouseDetail house={house.data} words={words} hasOthers={house.groupList.length > 0} />
          ) : state === 'loading' ? (
            <Skeleton />
          ) : null
        }
        hideEmptyCom
      />
      <HouseFoot
        id={id}
        kind={kind}
        isReady={isReady}
        house={house}
        share={shareOf(house.data, id, kind, words?.place)}
        card={cardOf(house.data)}
      />
    </View>
  )
}

const Skeleton = () => (
  <>
    <ImgContent width={750} height={536} />
    <DetailSkeleton />
  </>
)

type House = Partial<HouseDetailRecord>

const shareOf = (house: House, id: Id, kind: number, place?: string): Omit<ShareRecord, 'share_module'> => ({
  title: house.title,
  des: house.desc,
  imgPath: house.covers,
  linkUrl: SharePaths.getPath(8, { id, type: kind }),
  share_link_id: house.share_link_id,
  tokenParameter: { jump_id: id, module_type: convert(kind, HouseRouteKind, ShareTokenModule) },
  posterData: {
    type: PosterKind.house,
    typeSecond: 2,
    house_type: kind,
    logo: house.logo,
    name: house.intermediary_name,
    covers: house.covers,
    price: house.price,
    residential_quarters: place,
    house_type_name: house.house_type_name,
    pay_way: house.pay_way,
  },
})

/** What a chat shows of it. */
const cardOf = (house: House) => Object.fromEntries(CARD_FIELDS.map((field) => [field, house[field]]))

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
  'street_name',
  'city_name',
  'region_name',
  'house_area',
  'average_price',
  'transfer_money',
  'house_rent',
] as const
