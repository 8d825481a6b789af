/* eslint-disable react/jsx-key -- The feed's list keys these rows. */
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps, ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { isAdvert, pairsOf } from '@/hooks/rows'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, isRecord, listOf } from '@/utils/values'
import { ActivitySectionTitle, SectionTitle } from '../basics/SectionTitle'
import { Text } from '../basics/Text'
import { GoodsCard, type Goods } from '../cards/GoodsCard'
import { GoodsListCard } from '../cards/GoodsListCard'
import { GoodsTile } from '../cards/GoodsTile'
import { AdvertItem, type OrAdvert } from '../media/AdvertItem'
import { Ground, Icon } from '../media/Picture'
import { HomeComponentKind, type GoodsBlock } from './HomeComponent'

export const GIFT_PACKS = 117
/** This page's name, which the detail of goods reports as where the user came from. */
const title = '首页'

export function goodsRows(block: GoodsBlock, isOpenPlatform: boolean) {
  const { collection_id, goods_status } = block.info ?? {}
  const entries = listOf(block.list).filter((entry) => isRecord(entry))
  const hasAdverts = block.component_id === HomeComponentKind.goodsWithAdverts
  const openAll = () => NavigationService.navigate('LocalECommerceNormalGood', { collection_id, type: 1 })

  if (isOpenPlatform && int(collection_id) === GIFT_PACKS) return [<GiftPacks goods={entries[0]} onMore={openAll} />]
  if (hasAdverts && !isOne(goods_status)) return []
  if (isOpenPlatform)
    return [
      <ActivitySectionTitle source={1} />,
      ...inPairs(entries, (goods, key) => (
        <GoodsListCard key={key} goodInfo={goods} type={goods.activity_type} title={title} source="1" />
      )),
      <MoreButton onPress={openAll} />,
    ]
  if (!hasAdverts)
    return [
      <SectionTitle leftTitle={block.template_component_name} jumpMore={openAll} />,
      ...inPairs(entries, (goods, key) => <GoodsTile key={key} goodInfo={goods} title={title} />),
    ]
  return [
    <SectionTitle leftTitle={block.template_component_name} rightTitle="更多" jumpMore={openAll} />,
    ...oneToARow(entries, { title }),
    <MoreLink onPress={openAll} />,
  ]
}

export const oneToARow = (entries: OrAdvert<Goods>[], card: { title: string; maxWidth?: number }) =>
  entries.map((entry, index) => <GoodsOrAdvert row={entry} hideLine={index === entries.length - 1} {...card} />)

type Card = Omit<ComponentProps<typeof GoodsCard>, 'goodInfo'>

export const GoodsOrAdvert = ({ row, ...card }: Card & { row: OrAdvert<Goods> }) =>
  isAdvert(row) ? (
    <AdvertItem advertiseItem={row} />
  ) : (
    <View style={CommonStyles.containerBox}>
      <GoodsCard goodInfo={row} type={row.activity_type} {...card} />
    </View>
  )

export const inPairs = (entries: OrAdvert<Goods>[], card: (goods: Goods, key: number) => ReactElement) =>
  pairsOf(entries).map((row, index) =>
    isAdvert(row[0]) ? (
      <AdvertItem advertiseItem={row[0]} style={styles.below} />
    ) : (
      <View style={[styles.pair, index > 0 && styles.below]}>{row.map(card)}</View>
    ),
  )

export const GiftPacks = ({ goods, onMore }: { goods?: Goods; onMore(): void }) => (
  <View style={styles.gifts}>
    <Ground picture="/home/NewYear/giftPacksBGTop.png" height={90} />
    <View style={CommonStyles.flexBetween}>
      <Icon picture="/home/NewYear/giftPacks.png" width={200} height={44} />
      <Pressable role="link" style={styles.link} onPress={onMore}>
        <Text style={[look.hint, styles.red]}>更多 </Text>
        <Icon picture="/home/NewYear/more.png" width={14} height={24} />
      </Pressable>
    </View>
    {goods && <GoodsCard goodInfo={goods} type={goods.activity_type} isGiftPacks isNewYear hideLine title={title} />}
  </View>
)

const MoreLink = ({ onPress }: { onPress(): void }) => (
  <Pressable role="link" style={styles.link} onPress={onPress}>
    <Text style={look.hint}>点击查看更多</Text>
    <Icon picture="/zorGroup/more.png" width={15} height={25} />
  </Pressable>
)

export const MoreButton = ({ onPress }: { onPress(): void }) => (
  <Pressable role="link" style={styles.button} onPress={onPress}>
    <LinearGradient colors={['#FE7748', '#FFAC62']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.pill}>
      <Text style={[look.hint, styles.white]}>查看更多</Text>
    </LinearGradient>
  </Pressable>
)

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: SW(30) },
  below: { marginTop: SW(20) },
  gifts: {
    alignSelf: 'center',
    width: SW(690),
    paddingHorizontal: SW(20),
    paddingBottom: SW(20),
    borderRadius: SW(16),
    overflow: 'hidden',
    backgroundColor: '#F8D7CD',
  },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SW(8), height: SW(84) },
  red: { color: '#D8442F' },
  button: { alignSelf: 'center', paddingTop: SW(24), paddingBottom: SW(8) },
  pill: { alignItems: 'center', justifyContent: 'center', width: SW(160), height: SW(54), borderRadius: SW(27) },
  white: { color: color.white, fontWeight: '700' },
})
