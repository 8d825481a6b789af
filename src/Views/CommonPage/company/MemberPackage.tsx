import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { DetailBar } from '@/components/bars/DetailBar'
import { tabsOf, TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { FloatingButton } from '@/components/buttons/FloatingContactButton'
import { Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { CardList } from '@/components/lists/CardList'
import { offerCall } from '@/components/modules/offerCall'
import { holdsBackNewMember, noteMembership } from '@/components/payment/membership'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { companyLine } from './lines'
import { MemberPackageCard, type MemberOffer } from './MemberPackageCard'

const TABS = tabsOf('套餐会员', '增值服务')

/** Sells memberships, and what adds to them, to the companies of a line. `type` is a `CompanyLine`. */
export default function MemberPackage({ type }: { type?: Id }) {
  const line = companyLine(type)
  const levels = useOffers(line.levels)
  const packages = useOffers(line.packages)
  const [tab, setTab] = useState(0)
  const isLevels = tab === 0
  const { list, chosen, choose } = isLevels ? levels : packages
  const platform = useLoad(() => RecruitmentApi.getPlatformIdSetInfo<{ hotline?: string }>(), [])

  const act = useAction()
  const payOrder = useOrderPayment()
  const { isOnTop } = useScreen()
  const buy = () =>
    act(async () => {
      if (!chosen) return toast(isLevels ? '请选择会员套餐' : '请选择增值服务')
      if (!(await askLogin())) return
      // The server would still tell them to join first.
      if (!isLevels && (await holdsBackNewMember(line.module))) return
      const { id, vip_price: amount } = chosen
      const end = await payOrder({
        line: line.module,
        order_id: id,
        part: isLevels ? 'level' : 'package',
        canRepeat: true,
        amount,
        order: (pay_type) => (isLevels ? line.buyLevel : line.buyPackage)(id, pay_type),
        alipay: true,
      })
      if (end !== 'paid') return list.refresh() // its price may have changed
      if (isLevels) noteMembership(line.module)
      choose(undefined) // or the next press would buy it again
      toast('购买成功')
      if (isOnTop()) line.showServices()
    })

  return (
    <>
      <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={setTab} />
      <CardList
        {...list}
        key={tab}
        _onRefresh={list.refresh} // keeps the pages, and so what is chosen on a later one
        draw={(offer) => (
          <MemberPackageCard
            content={offer}
            isLevel={isLevels}
            isChosen={offer === chosen}
            choose={() => choose(offer.id)}
          />
        )}
      />
      <DetailBar buttons={[{ title: '立即购买', onPress: buy }]}>
        <Line style={styles.total}>
          <Text style={look.body}>共计：</Text>
          <Price amount={chosen?.vip_price ?? '0.00'} room={200} />
        </Line>
      </DetailBar>
      <FloatingButton
        label="联系客服"
        picture="/MoxAdvertise/home/linkPeople.png"
        bottom={80}
        lowest={80}
        onPress={() => offerCall('温馨提示', '购买会员套餐，请先联系客服', platform.data.hotline)}
      />
    </>
  )
}

/** One of the two lists, and what is chosen in it: it costs what its row says now, and without a row it can't be bought. */
function useOffers(load: ReturnType<typeof companyLine>['levels']) {
  const list = usePagedList((page, limit) => load<MemberOffer[]>({ page, limit }), [load], { id: 'id' })
  const [chosenId, choose] = useState<Id>()
  return { list, choose, chosen: list.groupList.find(({ id }) => isSame(id, chosenId)) }
}

const styles = StyleSheet.create({ total: { flex: 3, marginLeft: SW(18) } })
