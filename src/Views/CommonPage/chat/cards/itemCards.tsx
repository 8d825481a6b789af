import { lazy, Suspense, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CarpoolItemCard, type CarpoolPost } from '@/components/cards/CarpoolItemCard'
import { DeliveryRouteCard, type DeliveryRoute } from '@/components/cards/DeliveryRouteCard'
import { GoodsCard, type Goods } from '@/components/cards/GoodsCard'
import { HouseWantedCard, type HouseWantedPost } from '@/components/cards/HouseWantedCard'
import { JobCallCard, type JobListItem } from '@/components/cards/JobCards'
import { openCarpool } from '@/components/cards/openCarpool'
import { openHouse } from '@/components/cards/openHouse'
import { openProService } from '@/components/cards/openProService'
import { openSecondhand } from '@/components/cards/openSecondhand'
import { SecondhandPostCard, type SecondhandPost } from '@/components/cards/SecondhandPostCard'
import { ServiceGoodsCard, type HomeService } from '@/components/cards/ServiceGoodsCard'
import { ServiceItemCard, type ProServiceItem } from '@/components/cards/ServiceItemCard'
import { NavigationService } from '@/router/NavigationService'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { Talent } from '@/Views/MoxAdvertise'
import type { ItemBody } from './bodies'
import { ChatHouseCard, type ChatHouse } from './ChatHouseCard'

// Most chats have nothing to do with work, and need none of its code.
const TalentCard = lazy(async () => ({ default: (await import('@/Views/MoxAdvertise')).TalentCard }))

/** What a chat is about, as its messages show it. The goods' page reports the `title` as where the user came from. */
export const itemCards: Record<ItemBody, (item: never, title?: string) => ReactNode> = {
  secondhand: (post: SecondhandPost) => (
    <SecondhandPostCard
      content={post}
      goods_type={post.goods_type}
      width={600}
      removeShodow
      jumpInfo={openSecondhand}
    />
  ),
  service: (service: ProServiceItem) => (
    <ServiceItemCard content={service} space={false} hideInfoBtn handleClick={openProService} />
  ),
  job: (job: JobListItem) => <JobCallCard jobItem={job} type={job.position_type} canWarp />,
  homeService: (service: HomeService) => <ServiceGoodsCard info={service} cover={200} maxWidth={356} />,
  goods: (goods: Goods & { good_type?: Id }, title = '消息卡片') => (
    <View style={styles.goods}>
      <GoodsCard goodInfo={goods} type={goods.good_type} title={title} hideLine />
    </View>
  ),
  carpool: (post: CarpoolPost & { showType?: number }) => (
    <CarpoolItemCard item={post} showType={Number(post.showType)} jumpDetail={openCarpool} />
  ),
  house: (house: ChatHouse) => (
    <ChatHouseCard content={house} type={house.type} maxLableLen={2} handleClick={openHouse} />
  ),
  houseWanted: (post: HouseWantedPost) => (
    <HouseWantedCard info={post} lines={3} jumpPage={() => NavigationService.navigate('HouseHirePurchase')} />
  ),
  route: (route: DeliveryRoute) => <DeliveryRouteCard content={route} />,
  talent: (talent: Talent & { talent_type?: Id }) => (
    <Suspense>
      <TalentCard userItem={talent} type={talent.talent_type} selectType={2} btnType={1} />
    </Suspense>
  ),
}

const styles = StyleSheet.create({ goods: { paddingHorizontal: SW(20) } })
