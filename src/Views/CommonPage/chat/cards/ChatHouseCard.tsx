import { HouseItemCard } from '@/components/cards/HouseItemCard'
import { houseTexts, letTitle, type HouseListItem, type HouseTexts } from '@/components/cards/houseTexts'
import { HouseRouteKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** What the house's own page has handed on. */
export interface ChatHouse extends HouseListItem {
  type: Id
  house_position?: string
  house_rent?: Id
  distance?: string
}

interface Props {
  content: ChatHouse
  /** A `HouseRouteKind`. */
  type: Id
  maxLableLen?: number
  handleClick?(content: HouseListItem, type: Id): void
}

export const ChatHouseCard = ({ content, type, ...card }: Props) => (
  <HouseItemCard content={content} type={type} texts={textsOf(content, int(type))} {...card} />
)

function textsOf(house: ChatHouse, kind: number): HouseTexts {
  const texts = { ...houseTexts(house, kind), title: letTitle(house) }
  const { price, distance } = house
  if (kind === HouseRouteKind.newDevelopment) return { ...texts, besidePrice: distance }
  if (kind === HouseRouteKind.transfer) {
    const details = [house.house_area, house.street_name, house.house_position]
    return { ...texts, details, price: house.house_rent, besidePrice: distance }
  }
  if (!(parseFloat(String(price)) > 0)) return { ...texts, price: '面议', besidePrice: undefined }
  return { ...texts, price: kind === HouseRouteKind.rental ? texts.price : price, besidePrice: house.unit_price }
}
