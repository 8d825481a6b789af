import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '../../../api/client/operation'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { DetailBar } from '../../../components/bars/DetailBar'
import { tabsOf, TopTabList } from '../../../components/bars/tabs'
import { Text } from '../../../components/basics/Text'
import { PictureButton } from '../../../components/buttons/PictureButton'
import { Line } from '../../../components/cards/listing'
import { Price } from '../../../components/cards/Price'
import { CardList } from '../../../components/lists/CardList'
import { offerCall } from '../../../components/modules/offerCall'
import { notePaid } from '../../../components/payment/paidOrders'
import { usePayment } from '../../../components/payment/usePayment'
import { askLogin } from '../../../hooks/askLogin'
import { useAction } from '../../../hooks/useAction'
import { useLoad } from '../../../hooks/useLoad'
import { usePagedList } from '../../../hooks/usePagedList'
import { useScreen } from '../../../hooks/useScreen'
import { toast } from '../../../platform/overlays'
import { color, look } from '../../../styles'
import { PayType } from '../../../utils/numberings'
import { SW } from '../../../utils/ScreenUtils'
import { isOne, isRecord, isSame, type Id } from '../../../utils/values'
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
  const pay = usePayment()
  const { isOnTop } = useScreen()
  const buy = () =>
    act(async () => {
      if (!chosen) return toast(isLevels ? '请选择会员套餐' : '请选择增值服务')
      if (!(await askLogin())) return
      const { id, vip_price: amount } = chosen
      const order = async (pay_type: number) =>
        withoutCharge(amount, await (isLevels ? line.buyLevel(id, pay_type) : line.buyPackage(id, pay_type)))
      const end = await pay({ amount, alipay: true, order })
      if (end === 'refused') list.refresh() // it may be gone, or cost something else
      if (end !== 'paid') return
      if (isLevels) notePaid({ line: line.module, part: 'membership' }, PayType.wechat)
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
      <View style={styles.contact}>
        <PictureButton
          label="联系客服"
          picture="/MoxAdvertise/home/linkPeople.png"
          width={88}
          onPress={() => offerCall('温馨提示', '购买会员套餐，请先联系客服', platform.data.hotline)}
        />
      </View>
      <DetailBar buttons={[{ title: '立即购买', onPress: buy }]}>
        <Line style={styles.total}>
          <Text style={look.body}>共计：</Text>
          <Price amount={chosen?.vip_price ?? '0.00'} />
        </Line>
      </DetailBar>
    </>
  )
}

/** One of the two lists, and what is chosen in it: it costs what its row says now, and without a row it can't be bought. */
function useOffers(load: ReturnType<typeof companyLine>['levels']) {
  const list = usePagedList((page, limit) => load<MemberOffer[]>({ page, limit }), [load], { id: 'id' })
  const [chosenId, choose] = useState<Id>()
  return { list, choose, chosen: list.groupList.find(({ id }) => isSame(id, chosenId)) }
}

/** An offer for nothing needs no payment, whatever the server sends for one, unless its price has changed meanwhile. */
const withoutCharge = (amount: Id, answer: Answer) =>
  Number(amount) === 0 && answer.code === 200 && !(isRecord(answer.data) && isOne(answer.data.is_charge))
    ? { ...answer, data: { is_charge: 2 } }
    : answer

const styles = StyleSheet.create({
  // Beside the offers, not over their prices: they fade out above it.
  contact: {
    alignItems: 'flex-end',
    paddingRight: SW(30),
    paddingBottom: SW(16),
    backgroundColor: color.inputBackground,
    boxShadow: `0 ${SW(-12)}px ${SW(16)}px ${color.inputBackground}`,
  },
  total: { flex: 3, marginLeft: SW(18) },
})
