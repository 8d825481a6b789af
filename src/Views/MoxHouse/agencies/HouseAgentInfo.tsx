/*
 * Shows an agent's profile above the homes that they offer, with a bar at the foot that depends on
 * who is looking. useOffers loads the profile and feeds Offers, which takes the head as its
 * children, and the same data goes to the visitor's bar. With the route's type at 2 the agency can
 * remove or edit the agent; otherwise a visitor can share, chat and call.
 */
import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseApi } from '@/api/HouseApi'
import { DetailPart, Facts } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { OutlineActionButton } from '@/components/buttons/OutlineActionButton'
import { RoundButton } from '@/components/buttons/RoundButton'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { HomeFromType } from '@/components/chat/openChat'
import { Icon, Photo } from '@/components/media/Picture'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { AgentStatus, ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { int, isOne, type Id } from '@/utils/values'
import type { Agent } from '../components/brokers'
import { HouseDetailActionBar } from '../components/HouseDetailActionBar'
import { useHouseChat } from '../components/useHouseChat'
import { Offers, useOffers, type WithHouses } from './offers'

/**
 * The screen passes it on as Partial, since the bar is drawn before the answer is there.
 */
interface Profile extends Agent, WithHouses {
  id: Id
  working_years?: string
  main_quarters?: string
  value_added_services?: string
  house_num?: Id
  /** 2 = a private person. */
  userType?: Id
  /** An `AgentStatus`. */
  agent_status?: Id
}

interface Params {
  id: Id
  /** 2 for the agency that they work for. */
  type?: Id
  /** 1: they are on duty, and so can be edited. */
  staffType?: Id
  /** 1: they run the agency. */
  is_manager?: Id
}

/**
 * Compared with the route's type. The 2 in userType is another matter: it describes the agent, not
 * the one looking.
 */
const FOR_AGENCY = 2

/** An agent, with all that they offer. */
export default function HouseAgentInfo({ id, type, staffType, is_manager }: Params) {
  // The API method is handed over without being called; the type argument settles what data holds.
  const agent = useOffers(HouseApi.agentDetailInfo<Profile>, { agent_id: id })
  const { data } = agent
  const hasLeft = int(data.agent_status) === AgentStatus.left // let go from here, of which the route knows nothing
  // Editing needs both staffType 1 from the route and a profile not marked as left. With staffType
  // 1 and the status left, the edit button goes and the one for deleting stays.
  return (
    <View style={CommonStyles.container}>
      <Offers {...agent}>
        <Head agent={data} />
        <DetailPart title="TA的房源" hint={`共${data.house_num ?? 0}套房源`} />
      </Offers>
      {int(type) === FOR_AGENCY ? (
        <StaffBar agent_id={id} is_manager={is_manager} isOnDuty={isOne(staffType) && !hasLeft} />
      ) : (
        <VisitorBar isReady={agent.isReady} agent={data} />
      )}
    </View>
  )
}

/**
 * The years of service are left out when there are none, whereas the number of people served falls
 * back to 0.
 */
const Head = ({ agent }: { agent: Partial<Profile> }) => (
  <>
    <View style={[card.row, styles.head]}>
      <Photo uri={agent.agent_pic} name={agent.agent_name} style={styles.portrait} />
      <View style={[card.beside, styles.words]}>
        <Line>
          <Cut style={look.heading}>{agent.agent_name}</Cut>
          <Icon picture={IDENTITY} width={40} height={30} />
          <Icon picture={LICENCE} width={40} height={30} />
        </Line>
        <Line>
          {!!agent.working_years && <Cut>服务年限：{agent.working_years}</Cut>}
          <Gap />
          <Text style={look.secondary}>已服务：{agent.service_num ?? 0}人</Text>
        </Line>
      </View>
    </View>
    <View style={styles.facts}>
      <Facts
        facts={[
          ['主营地区：', agent.main_area],
          ['所属公司：', agent.intermediary_name],
          ['主营小区：', agent.main_quarters],
          ['增值业务：', agent.value_added_services],
        ]}
      />
      <View style={styles.papers}>
        <Text style={styles.label}>证件信息：</Text>
        <View>
          {Object.entries({ 身份证认证: IDENTITY, 行业资质认证: LICENCE }).map(([paper, picture]) => (
            <Line key={paper}>
              <Icon picture={picture} width={40} height={30} />
              <Text style={styles.paper}>{paper}</Text>
            </Line>
          ))}
        </View>
      </View>
    </View>
  </>
)

/**
 * Declared after Head, which works because Head reads them when it renders, and by then the module
 * has run to its end. A constant above this line that used them would throw.
 */
const IDENTITY = '/MoxHouse/idcert.png'
const LICENCE = '/MoxHouse/zzCert.png'

/**
 * The profile may still be empty here; isReady tells the action bar whether it has arrived.
 */
function VisitorBar({ isReady, agent }: { isReady: boolean; agent: Partial<Profile> }) {
  const openChat = useHouseChat()
  const { id, agent_name, agent_pic, agent_phone, userType } = agent
  // The defaults keep the word undefined out of the shared text. Quarters B, area A, years 5 and
  // company C give "B  A · 5 ·C"; absent fields leave just the separators.
  const { main_quarters = '', main_area = '', working_years = '', intermediary_name = '' } = agent
  const share = () =>
    openShareSheet({
      title: agent_name,
      des: `${main_quarters}  ${main_area} · ${working_years} ·${intermediary_name}`,
      imgPath: agent_pic,
      linkUrl: SharePaths.getPath(12, { id }),
      share_module: ShareTitleKind.houseAgency,
      tokenParameter: { jump_id: id, module_type: ShareTokenModule.houseAgent },
      notShow: 8,
    })
  return (
    <HouseDetailActionBar
      isReady={isReady}
      share={share}
      chat={() => openChat({ id, customData: { homeFromType: HomeFromType.agent, userType } })}
      phone={agent_phone}
    />
  )
}

/** What the agency can do about its agent. */
function StaffBar({ agent_id, is_manager, isOnDuty }: { agent_id: Id; is_manager?: Id; isOnDuty: boolean }) {
  const act = useAction()
  const { close } = useScreen()
  // The toast and the closing wait for the success callback, so a removal that fails leaves the
  // screen open.
  const remove = () =>
    act(
      () => HouseAgencyApi.delIntermediaryAgent({ agent_id }),
      () => {
        toast('删除成功')
        close()
      },
    )
  // is_manager passes through to EditStaff; nothing in this bar depends on it.
  return (
    <View role="toolbar" style={styles.bar}>
      <OutlineActionButton title="删除" handleClick={remove} />
      {isOnDuty && (
        <RoundButton
          title="编辑"
          btnWidth={SW(144)}
          btnHeight={SH(56)}
          textSize={24}
          sure={() => NavigationService.navigate('EditStaff', { agent_id, is_manager })}
        />
      )}
    </View>
  )
}

/**
 * A radius of 64 makes the portrait of 128 a circle. The label and the papers share a line height
 * of 48, which keeps the label level with the first paper.
 */
const styles = StyleSheet.create({
  head: { padding: SW(30) },
  portrait: { width: SW(128), height: SW(128), borderRadius: SW(64) },
  words: { justifyContent: 'center', gap: SW(16) },
  facts: { paddingHorizontal: SW(30) },
  papers: { flexDirection: 'row' },
  paper: { ...look.body, lineHeight: ST(48) },
  label: { ...look.body, lineHeight: ST(48), color: color.textGrayColorTwo },
  bar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: SW(16),
    paddingHorizontal: SW(30),
    paddingVertical: SH(26),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderGray,
    backgroundColor: color.white,
  },
})
