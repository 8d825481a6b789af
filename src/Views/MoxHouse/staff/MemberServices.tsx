import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type TextStyle } from 'react-native'
import { HouseAgencyApi } from '../../../api/HouseAgencyApi'
import { HouseOptionApi } from '../../../api/HouseOptionApi'
import { DetailPart, DetailSkeleton } from '../../../components/basics/DetailPart'
import { Page } from '../../../components/basics/Page'
import { Text } from '../../../components/basics/Text'
import { CloseButton } from '../../../components/buttons/PictureButton'
import { OutlinedPill, SmallButton } from '../../../components/buttons/small'
import { card, Cut, Flag, Gap, Line } from '../../../components/cards/listing'
import { confirm } from '../../../components/dialogs/confirm'
import { SlideModal } from '../../../components/dialogs/SlideModal'
import { Photo } from '../../../components/media/Picture'
import { isJoining } from '../../../components/payment/membership'
import { present } from '../../../hooks/present'
import { useAction } from '../../../hooks/useAction'
import { useLoad } from '../../../hooks/useLoad'
import { useScreen } from '../../../hooks/useScreen'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { CompanyLine, ModuleType, Review } from '../../../utils/numberings'
import { SH, ST, SW } from '../../../utils/ScreenUtils'
import { int, isOne, listOf, type Id } from '../../../utils/values'
import { HouseIdentity } from '../codes'

/** Something that members may do a number of times. */
interface Right {
  title?: string
  /** How many are left. */
  total_num?: Id
  end_time?: string
}

interface Membership {
  /** 1 for a member. */
  is_vip: Id
  logo?: string
  intermediary_name?: string
  vip_name?: string
  end_time?: string
  vip_desc?: string
  list?: Right[]
}

/** The membership of an agency, and what is left of it. */
export default function MemberServices() {
  const membership = useLoad(() => HouseAgencyApi.intermediaryVipInfo<Membership>(), [], { onReturn: true })
  const identity = useLoad(() => HouseOptionApi.userIdentity<{ user_identity: Id; examine_status: Id }>(), [])
  const { data } = membership
  const isMember = isOne(data.is_vip)
  const hasPaid = isJoining(ModuleType.houses, data.is_vip)
  const isApprovedAgency =
    int(identity.data.user_identity) === HouseIdentity.agency && int(identity.data.examine_status) === Review.approved

  const openPackages = () => NavigationService.navigate('MemberPackage', { type: CompanyLine.houses })
  const act = useAction()
  const { close } = useScreen()
  const offer = useEffectEvent(() => {
    if (!membership.beside.data || isMember || hasPaid) return
    act(async () => ((await confirm('您还不是会员，请先去开通会员！')) ? openPackages() : close()))
  })
  useEffect(() => offer(), [data])

  return (
    <Page {...membership} skeleton={<DetailSkeleton />} style={styles.page}>
      <View style={styles.head}>
        <Photo uri={data.logo} style={styles.logo} />
        <View style={card.beside}>
          <Cut lines={2} style={look.cardTitle}>
            {data.intermediary_name}
          </Cut>
          <Line>
            {!!data.vip_name && (
              <SmallButton onPress={() => showMembership(data)}>
                <Flag picture="/zorGroup/memberServices.png" style={styles.level}>
                  {data.vip_name}
                </Flag>
              </SmallButton>
            )}
            <Gap />
            {isApprovedAgency && <OutlinedPill title="升级套餐" onPress={openPackages} />}
          </Line>
          {!!data.end_time && <Cut style={look.hint}>到期时间：{data.end_time}</Cut>}
          {hasPaid && <Cut style={look.hint}>会员开通中，请稍后刷新</Cut>}
        </View>
      </View>
      {isMember && (
        <>
          {!!data.vip_desc && <Text style={[look.secondary, styles.rights]}>权益说明：{data.vip_desc}</Text>}
          <DetailPart title="套餐内剩余可用">
            <View style={styles.grid}>
              {listOf(data.list).map((right, at) => (
                <Pressable key={at} role="button" style={styles.cell} onPress={() => showRight(right)}>
                  <Text numberOfLines={1} style={styles.count}>
                    {right.total_num}
                  </Text>
                  <Text numberOfLines={2} style={[look.secondary, styles.centred]}>
                    {right.title}
                  </Text>
                </Pressable>
              ))}
            </View>
          </DetailPart>
        </>
      )}
    </Page>
  )
}

const showMembership = ({ vip_name, end_time }: Partial<Membership>) =>
  show(
    '会员详情',
    <>
      <Text style={[look.cardTitle, styles.centred]}>{vip_name}</Text>
      <Text style={[look.secondary, styles.centred]}>到期时间：{end_time}</Text>
    </>,
  )

const showRight = ({ title, total_num, end_time }: Right) =>
  show(
    '剩余套餐可用',
    <>
      <Cells style={look.hint}>{['套餐', '次数', '到期时间']}</Cells>
      <Cells style={look.body}>{[title, `${total_num}次`, end_time?.replace(/[\u4e00-\u9fa5]/g, '')]}</Cells>
    </>,
  )

const Cells = ({ style, children }: { style: TextStyle; children: (string | undefined)[] }) => (
  <View style={styles.cells}>
    {children.map((text, at) => (
      <Text key={at} style={[style, styles.centred, at !== 1 && styles.wide]}>
        {text}
      </Text>
    ))}
  </View>
)

/** In the middle of the screen, until it is closed. */
const show = (heading: string, body: ReactNode) =>
  void present<void>(
    (end) => (
      <SlideModal modalVisible clickCancel={() => end()}>
        <View role="dialog" aria-label={heading} style={styles.dialog}>
          <Text style={[look.heading, styles.centred]}>{heading}</Text>
          <ScrollView style={styles.body} contentContainerStyle={styles.lines}>
            {body}
          </ScrollView>
          <CloseButton onPress={() => end()} />
        </View>
      </SlideModal>
    ),
    undefined,
  )

const styles = StyleSheet.create({
  page: { paddingBottom: SW(30) },
  head: { flexDirection: 'row', gap: SW(24), padding: SW(30), paddingBottom: SW(20) },
  logo: { width: SW(231), height: SW(154), borderRadius: SW(12) },
  level: { color: color.white, fontWeight: '700' },
  rights: { paddingHorizontal: SW(30), lineHeight: ST(40) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SW(20) },
  cell: {
    alignItems: 'center',
    gap: SW(8),
    width: '48.5%',
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  count: { fontSize: ST(48), fontWeight: '700', color: color.themeColor },
  centred: { textAlign: 'center' },
  dialog: { width: SW(600), gap: SW(30), padding: SW(40), borderRadius: SW(24), backgroundColor: color.white },
  body: { flexGrow: 0, maxHeight: SH(400) },
  lines: { gap: SW(20) },
  cells: { flexDirection: 'row', alignItems: 'baseline', gap: SW(16) },
  wide: { flex: 2 },
})
