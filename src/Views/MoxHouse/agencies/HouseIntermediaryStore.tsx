/*
 * Shows one agency: its head, counters and agents, above the paged list of its houses. `useOffers`
 * asks for the record and the houses in one request, so `agency` carries both the record as `data`
 * and the rows. `Offers` puts the children above the rows once the record is here, and the action
 * bar holds back its buttons until the same `isReady`. Sharing and chatting take their fields from
 * that record.
 */
import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { DetailPart } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { card, Cut, Line } from '@/components/cards/listing'
import { HomeFromType } from '@/components/chat/openChat'
import { Icon, Photo } from '@/components/media/Picture'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { color, CommonStyles, look } from '@/styles'
import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { listOf, type Id } from '@/utils/values'
import type { Agency } from '../components/brokers'
import { HouseAgentContactRow, type HouseAgent } from '../components/HouseAgentContactRow'
import { HouseDetailActionBar } from '../components/HouseDetailActionBar'
import { useHouseChat } from '../components/useHouseChat'
import { Offers, useOffers, type WithHouses } from './offers'

interface Store extends Agency, WithHouses {
  /**
   * Without it the head leaves out its phone line.
   */
  phone?: string
  business_area?: string
  /**
   * May be missing; `listOf` then leaves the agents' part without rows.
   */
  agent_list?: HouseAgent[]
}

/** An agency, with its agents and all that it offers. */
export default function HouseIntermediaryStore({ id }: { id: Id }) {
  // `intermediary_id` goes along with the page and the limit in each request. The record must
  // contain `house_list`, as `WithHouses` asks, for that is where the rows come from.
  const agency = useOffers(HouseApi.intermediaryInfo<Store>, { intermediary_id: id })
  const openChat = useHouseChat()
  const { data } = agency
  // This runs on each render, also while loading, so `data` has to be an object from the start and
  // its fields may still be undefined.
  const { name, logo, phone, address_info, house_num, agent_num, service_num } = data

  // With 12 houses and 3 agents the description reads "房源12个·经纪人3位·地址：" and then the address. The
  // fields go into the text unchecked; the action bar calls this only when `isReady`, so a page
  // still loading is not shared with "undefined" in it.
  const share = () =>
    openShareSheet({
      title: name,
      des: `房源${house_num}个·经纪人${agent_num}位·地址：${address_info}`,
      imgPath: logo,
      linkUrl: SharePaths.getPath(11, { id }),
      share_module: ShareTitleKind.houseAgency,
      tokenParameter: { jump_id: id, module_type: ShareTokenModule.houseAgency },
      posterData: { ...data, type: PosterKind.house, typeSecond: 1 },
    })

  // The last `DetailPart` is empty on purpose: it is the heading for the houses, which the list
  // draws right after these children. The counters use their titles as keys, so the titles must
  // differ, and a missing count shows as 0. Agents get "中介" as their `houseMold`, which makes
  // their rows lead to a page of their own.
  return (
    <View style={CommonStyles.container}>
      <Offers {...agency}>
        <View style={[card.row, styles.head]}>
          <Photo uri={logo} name={name} style={styles.logo} />
          <View style={card.beside}>
            <Cut lines={2} style={look.heading}>
              {name}
            </Cut>
            {!!phone && (
              <Line>
                <Icon picture="/MoxHouse/tel.png" width={26} />
                <Cut>{phone}</Cut>
              </Line>
            )}
            <Cut lines={2} style={look.hint}>
              {data.business_area}
            </Cut>
          </View>
        </View>
        <Line style={styles.address}>
          <Icon picture="/MoxHouse/gayLocal.png" width={24} height={28} />
          <Cut lines={2}>地址：{address_info}</Cut>
        </Line>
        <View style={styles.counters}>
          {Object.entries({ 房源: house_num, 经纪人: agent_num, 累计服务次数: service_num }).map(([title, count]) => (
            <View key={title} style={styles.counter}>
              <Text style={[look.title, styles.count]}>{count ?? 0}</Text>
              <Text style={look.hint}>{title}</Text>
            </View>
          ))}
        </View>
        <DetailPart title="经纪人">
          {listOf(data.agent_list).map((agent, at) => (
            <HouseAgentContactRow key={at} content={agent} houseMold="中介" />
          ))}
        </DetailPart>
        <DetailPart title="全部房源" />
      </Offers>
      <HouseDetailActionBar
        isReady={agency.isReady}
        share={share}
        chat={() => openChat({ id: data.intermediary_id, customData: { homeFromType: HomeFromType.agency } })}
        phone={phone}
      />
    </View>
  )
}

/**
 * `flex: 1` gives the three counters equal widths, however long their numbers are.
 */
const styles = StyleSheet.create({
  head: { padding: SW(30) },
  logo: { width: SW(200), height: SW(160), borderRadius: SW(12) },
  address: { paddingHorizontal: SW(30) },
  counters: { flexDirection: 'row', paddingTop: SW(30) },
  counter: { flex: 1, alignItems: 'center', gap: SW(8) },
  count: { color: color.themeColor },
})
