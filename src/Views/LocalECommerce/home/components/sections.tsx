/* eslint-disable react/jsx-key -- The home's list keys these rows. */
import type { ReactElement } from 'react'
import { ActivitySectionTitle, SectionTitle } from '@/components/basics/SectionTitle'
import { AdvertBlock, type AdvertPicture } from '@/components/cards/AdvertBlock'
import type { Goods } from '@/components/cards/GoodsCard'
import { GoodsListCard } from '@/components/cards/GoodsListCard'
import { GoodsTile } from '@/components/cards/GoodsTile'
import { GIFT_PACKS, GiftPacks, inPairs, MoreButton, oneToARow } from '@/components/feed/goodsRows'
import { NavGrid, type NavButton } from '@/components/feed/NavGrid'
import { jumpDirection } from '@/components/links/LinkDispatcher'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { BannerSwiper, type Banner } from '@/components/media/BannerSwiper'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { int, isRecord, listOf, type Id } from '@/utils/values'

const Kind = { banners: 1, navigation: 2, tiles: 3, cards: 4, adverts: 5, advertPairs: 6, advertThrees: 7 } as const

interface Section<Name extends keyof typeof Kind, Info> {
  component_id: (typeof Kind)[Name]
  sort?: Id
  /** What its links to more open. */
  collection_id: Id
  component_info?: Info
}

type GoodsSection = Section<
  'tiles' | 'cards',
  { collection_id?: Id; collection_name?: string; collection_goods_list?: OrAdvert<Goods>[] }
>

/** One section of the line's home. */
export type StorefrontComponent =
  | Section<'banners', Banner[]>
  | Section<'navigation', NavButton[]>
  | GoodsSection
  | Section<'adverts' | 'advertPairs' | 'advertThrees', AdvertPicture[]>

export const inOrder = (sections: StorefrontComponent[]) =>
  sections.filter((section) => isRecord(section)).sort((a, b) => Number(a.sort) - Number(b.sort))

export function rowsOfSection(record: StorefrontComponent, isOpenPlatform: boolean): ReactElement[] {
  const section = { ...record, component_id: int(record.component_id) } as StorefrontComponent
  switch (section.component_id) {
    case Kind.banners:
      return listOf(section.component_info).length ? [<BannerSwiper swiperList={section.component_info} />] : []
    case Kind.navigation:
      return [<NavGrid navList={listOf(section.component_info)} onPress={follow} />]
    case Kind.tiles:
    case Kind.cards:
      return collectionRows(section, isOpenPlatform)
    case Kind.adverts:
    case Kind.advertPairs:
    case Kind.advertThrees:
      return [<AdvertBlock type={section.component_id - Kind.adverts + 1} list={section.component_info} />]
    default:
      return []
  }
}

const CLOSED = 2
const follow = (button: NavButton) =>
  int(button.is_jump) === CLOSED ? toast('当前平台未开通此功能') : jumpDirection(button)

function collectionRows({ component_id, collection_id, component_info: info }: GoodsSection, isOpenPlatform: boolean) {
  const entries = listOf(info?.collection_goods_list).filter((entry) => isRecord(entry))
  const isTiles = component_id === Kind.tiles
  const title = isTiles ? '首页' : '商业街-首页'
  const openAll = () =>
    NavigationService.navigate('LocalECommerceNormalGood', { collection_id, type: isTiles && !isOpenPlatform ? 2 : 1 })

  if (!isOpenPlatform)
    return [
      <SectionTitle leftTitle={info?.collection_name} rightTitle="更多" jumpMore={openAll} />,
      ...(isTiles
        ? inPairs(entries, (goods, key) => <GoodsTile key={key} goodInfo={goods} title={title} />)
        : oneToARow(entries, { title, maxWidth: 430 })),
    ]
  if (int(info?.collection_id) === GIFT_PACKS) return [<GiftPacks goods={entries[0]} onMore={openAll} />]
  return [
    <ActivitySectionTitle source={2} />,
    ...inPairs(entries, (goods, key) => (
      <GoodsListCard key={key} goodInfo={goods} type={goods.activity_type} title={title} source="2" />
    )),
    <MoreButton onPress={openAll} />,
  ]
}
