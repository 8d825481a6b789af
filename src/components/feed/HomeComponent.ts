/*
 * Describes the blocks from which the server composes a page, as a union told apart by
 * `component_id`. `Block` ties the name of a kind to its number and to the types of its entries
 * and info, so a `switch` on the number narrows a block to its own fields. The feed turns the ids
 * into numbers before it compares them.
 */
import type { Id } from '@/utils/values'
import type { AdvertPicture } from '../cards/AdvertBlock'
import type { Goods } from '../cards/GoodsCard'
import type { NewsItem } from '../cards/NewsItemCard'
import type { JumpRecord } from '../links/LinkDispatcher'
import type { OrAdvert } from '../media/AdvertItem'
import type { Banner } from '../media/BannerSwiper'
import type { DeliveryMan } from './DeliveryMenStrip'
import type { TabSwitches } from './modularTabs'
import type { NavButton } from './NavGrid'
import type { Headline } from './NoticeBar'

/**
 * `as const` keeps each number as a literal type. Without it the ids would all be plain `number`
 * and could not tell the blocks apart.
 */
export const HomeComponentKind = {
  banners: 1,
  navigation: 2,
  headlines: 3,
  saleAndLive: 4,
  tabs: 5,
  goodsWithAdverts: 6,
  advert: 7,
  advertPairs: 8,
  advertThrees: 9,
  news: 10,
  smallPictures: 11,
  widePictures: 12,
  goods: 13,
  deliveryMen: 14,
} as const

type Kind = typeof HomeComponentKind

/**
 * Several names give a union of numbers: 'goods' | 'goodsWithAdverts' allows 13 or 6. A block that
 * leaves out `Entry` gets `never`, so its `list` has no usable entries.
 */
interface Block<Name extends keyof Kind, Entry = never, Info = unknown> {
  component_id: Kind[Name]
  /** The heading. */
  template_component_name?: string
  /**
   * May be missing, so readers have to allow for that.
   */
  list?: Entry[]
  /**
   * `unknown` where a kind does not state its info, which forces a check before use.
   */
  info?: Info
}

/**
 * Two kinds share this shape, so one function can make the rows of both.
 */
export type GoodsBlock = Block<'goods' | 'goodsWithAdverts', OrAdvert<Goods>, { collection_id?: Id; goods_status?: Id }>
export type NewsBlock = Block<'news', OrAdvert<NewsItem>>
/**
 * The goods of the sale are in `list`, while the live shows come in a `live_list` of their own.
 */
export type SaleAndLiveBlock = Block<
  'saleAndLive',
  { goods_id: Id; cover_pic?: string; goods_price?: Id },
  /** `end_time` is the seconds that are left. */
  { time_limit_status?: Id; live_status?: Id; end_time?: Id }
> & { live_list?: { id: Id; cover_pic?: string; live_title?: string }[] }

/** One block of a page that the server composes. */
export type HomeComponent =
  | Block<'banners', Banner>
  | Block<'navigation', NavButton>
  | Block<'headlines', Headline>
  | SaleAndLiveBlock
  | Block<'tabs', never, TabSwitches>
  | GoodsBlock
  | Block<'advert', never, AdvertPicture>
  | Block<'advertPairs' | 'advertThrees', AdvertPicture>
  | NewsBlock
  | Block<'smallPictures' | 'widePictures', JumpRecord & { cover_pic?: string }>
  | (Block<'deliveryMen'> & { deliver_list?: { deliver_man_status?: Id; deliver_list?: DeliveryMan[] } })
