import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap, Line, Tag } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { Icon } from '@/components/media/Picture'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { color, CommonStyles, look } from '@/styles'
import { isOne, isSum, type Id } from '@/utils/values'

interface Entrustment {
  /** 1 to let, else to sell. */
  publish_type: Id
  house_type: string
  /** An amount, or "面议". */
  house_price: Id
  publish_time: string
  linkman: string
  phone: string
  house_area: Id
  address: string
}

/** What landlords have entrusted to the agencies with `publish_type` 1, else what the user has. */
export default function LandlordEntrustment({ publish_type }: { publish_type?: Id }) {
  const isAgents = isOne(publish_type)
  const kinds = useRows(() => HouseOptionApi.entrustTypeList<{ type_id: Id; type_name: string }[]>({ type: 1 }), [])
  const [chosen, choose] = useState<Id>()
  const house_type = chosen ?? kinds.data[0]?.type_id
  const entrusted = usePagedList(
    (page, limit) => {
      const ask = isAgents ? HouseAgencyApi.userEntrustList : HouseAgencyApi.getUserEntrustPublishList
      return ask<Entrustment[]>({ page, limit, house_type })
    },
    [isAgents, house_type],
    { when: house_type !== undefined },
  )
  // Until there is a kind, the list stands for the kinds.
  const kindless = { ...kinds.page, dataFlag: kinds.state === 'loading', _onRefresh: kinds.reload }

  return (
    <View style={CommonStyles.greyContainer}>
      <View style={styles.head}>
        <PageHeader navTitle={t(isAgents ? 'entrustedByTheLandlord' : 'myCommission')} showLeftBtn type={2} />
      </View>
      <CardList
        {...entrusted}
        {...(house_type === undefined && kindless)}
        bar={
          <TopTabList
            TopTabList={kinds.data}
            activeIndex={house_type}
            handleClick={(type_id) => (type_id === house_type ? entrusted.restart() : choose(type_id))}
          />
        }
        draw={(one) => <EntrustmentCard {...one} />}
      />
    </View>
  )
}

const EntrustmentCard = (entrusted: Entrustment) => (
  <>
    <Line>
      <Tag style={card.themeTag}>{isOne(entrusted.publish_type) ? '出租' : '出售'}</Tag>
      <Cut style={look.cardTitle}>{entrusted.house_type}</Cut>
      <Gap />
      <Text style={[look.secondary, styles.whole]}>
        报价:<Text style={card.price}>{entrusted.house_price}</Text>
        {isSum(entrusted.house_price) && '元'}
      </Text>
    </Line>
    <Text style={look.hint}>{entrusted.publish_time}</Text>
    <Line>
      <Cut>联系人：{entrusted.linkman}</Cut>
      <Gap />
      <Text style={[look.secondary, styles.whole]}>联系方式：{entrusted.phone}</Text>
    </Line>
    <Text style={look.secondary}>面积：{entrusted.house_area}</Text>
    <Line>
      <Icon picture="/zorGroup/addressGray.png" width={16} height={24} />
      <Text style={[look.secondary, styles.address]}>{entrusted.address}</Text>
    </Line>
  </>
)

const styles = StyleSheet.create({
  head: { backgroundColor: color.white },
  whole: { flexShrink: 0 },
  address: { flex: 1 },
})
