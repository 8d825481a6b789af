/*
 * Draws the card of a one-person shop: a head that leads to the shop, and a strip of its first
 * services that lead to the detail page. The row belongs to the list that shows the card, and the
 * card keeps no copy of it. Following goes through `useToggle`, which is given the list's
 * `patchRow` and `refresh`, so a changed state or fan count comes back in as a new `shopInfo`.
 * Following and chatting both work with the `shop_id` of that row.
 */
import { StyleSheet, View } from 'react-native'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { Strip } from '@/components/basics/Strip'
import { Text } from '@/components/basics/Text'
import { FollowButton } from '@/components/buttons/FollowButton'
import { PictureButton } from '@/components/buttons/PictureButton'
import { card, Cut, Gap, joined, Line } from '@/components/cards/listing'
import { openHomeShop } from '@/components/cards/openShop'
import { Price } from '@/components/cards/Price'
import { LiveMark, titleOf } from '@/components/cards/ShopCard'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { Photo } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { useToggle } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, isSum, listOf, plus } from '@/utils/values'
import type { HomeServiceShopItem } from './HomeStoreCard'

interface Props {
  shopInfo: HomeServiceShopItem
  /** Whose record it is. */
  list: { patchRow(row: HomeServiceShopItem, change: Partial<HomeServiceShopItem>): void; refresh(): void }
}

/**
 * How many services are shown in full. The strip takes one row more, and the tile at index 9
 * becomes "查看更多" instead of a service. With 12 services, indexes 0 to 8 show services and index 9
 * the link; with exactly 9 there is no link.
 */
const TILES = 9

/** A shop of one person, with the first of its services. */
export function IndividualStoreCard({ shopInfo: shop, list }: Props) {
  const { shop_id, user_is_focus, fans_num } = shop
  const act = useAction()
  const toggle = useToggle()

  // One request, with nothing but the `shop_id`, serves both following and unfollowing. The last
  // callback is told the new state, and the texts and the count follow from that.
  const follow = () =>
    toggle(
      { data: shop, patch: (change) => list.patchRow(shop, change), reload: list.refresh },
      'user_is_focus',
      () => FamilyShopApi.addUserFocusShop({ shop_id }),
      (isFollowed) => {
        // Guarded by the same test as the text in the head, so a row without a usable count
        // doesn't get one made up from 1 or -1. With 12 fans, following patches the row to 13.
        if (isSum(fans_num)) list.patchRow(shop, { fans_num: plus(fans_num, isFollowed ? 1 : -1) })
        toast(isFollowed ? '关注成功' : '取消关注')
      },
    )
  // `userType` stands after the spread so that a field of that name in the row can't replace it. 1
  // is the value of `PeerKind.shop`.
  const chat = () =>
    act(() => openChat({ fromType: ChatFromType.homeServiceShop, id: shop_id, customData: { ...shop, userType: 1 } }))

  // The strip is a sibling of the head, not its child, so a tile has its own target and passes its
  // place as `goods_index`. A missing score falls back to an empty text, which keeps "undefined"
  // out of the line.
  return (
    <View style={[card.apart, styles.card]}>
      <Pressable role="link" style={styles.head} onPress={() => openHomeShop(shop_id)}>
        <View style={styles.who}>
          <Photo uri={shop.logo} name={shop.name} style={styles.logo} />
          <LiveMark shop={shop} />
          {int(user_is_focus) > 0 && (
            <View style={styles.follow}>
              <FollowButton
                title={isOne(user_is_focus) ? '取消关注' : '+ 关注'}
                isFollowed={isOne(user_is_focus)}
                onPress={follow}
              />
            </View>
          )}
        </View>
        <View style={card.beside}>
          <Line>
            <Cut lines={2} style={look.cardTitle}>
              {titleOf(shop)}
            </Cut>
            <Gap />
            <PictureButton label="聊天" picture="/ReachHome/common/chat.png" width={48} onPress={chat} />
          </Line>
          <Text style={look.hint}>
            {joined(
              '  ',
              `${shop.shop_score ?? ''}评分`,
              isSum(fans_num) && `${fans_num}粉丝`,
              shop.distance && `${shop.distance}距离`,
            )}
          </Text>
          <Text style={look.hint}>邻居正在浏览</Text>
        </View>
      </Pressable>
      <Strip>
        {listOf(shop.shop_goods)
          .slice(0, TILES + 1)
          .map((service, goods_index) => (
            <Pressable
              key={goods_index}
              role="link"
              style={styles.tile}
              onPress={() =>
                NavigationService.navigate('ReachHomeUserShopDetail', { shop_id: service.shop_id, goods_index })
              }
            >
              {goods_index === TILES ? (
                <View style={[styles.photo, styles.more]}>
                  <Text style={look.secondary}>查看更多</Text>
                </View>
              ) : (
                <>
                  <View>
                    <Photo uri={service.cover_pic} style={styles.photo} />
                    <Text numberOfLines={1} style={[look.time, styles.note]}>
                      邻居正在浏览
                    </Text>
                  </View>
                  <Cut>{service.service_name}</Cut>
                  <Price amount={service.goods_price} room={180} />
                </>
              )}
            </Pressable>
          ))}
      </Strip>
    </View>
  )
}

/**
 * Shared by the tile and its photo, so the "查看更多" square is as large as the pictures beside it.
 * The price in a tile gets the same 180 as its `room`.
 */
const SIDE = SW(180)

/**
 * The negative margin of `follow` pulls the button up over the lower edge of the logo. `note` lies
 * over the foot of the photo and repeats its radius of 12 at the bottom corners, else its dark
 * ground would stick out there.
 */
const styles = StyleSheet.create({
  card: { gap: SW(24), padding: SW(30) }, // the strip's margin
  head: { flexDirection: 'row', gap: SW(24) },
  who: { alignItems: 'center', width: SW(150) },
  logo: { width: SW(130), height: SW(130), borderRadius: SW(65) },
  follow: { marginTop: SW(-24), borderRadius: SW(24), backgroundColor: color.white },
  tile: { gap: SW(6), width: SIDE },
  photo: { width: SIDE, height: SIDE, borderRadius: SW(12) },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.inputBackground },
  note: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    borderBottomLeftRadius: SW(12),
    borderBottomRightRadius: SW(12),
    overflow: 'hidden',
    backgroundColor: 'rgba(0,0,0,0.45)',
    color: color.white,
    textAlign: 'center',
  },
})
