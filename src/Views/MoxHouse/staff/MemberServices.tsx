import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { DetailSkeleton } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { OutlinedPill, SmallButton } from '@/components/buttons/small'
import { card, Cut, Flag, Gap, Line } from '@/components/cards/listing'
import { confirm } from '@/components/dialogs/confirm'
import { Photo } from '@/components/media/Picture'
import { RightsPart, showLevels, showPackages, type Right } from '@/components/payment/memberRights'
import { isJoining } from '@/components/payment/membership'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { CompanyLine, ModuleType, Review } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { HouseIdentity } from '../codes'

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
        <Photo uri={data.logo} name={data.intermediary_name} style={styles.logo} />
        <View style={card.beside}>
          <Cut lines={2} style={look.cardTitle}>
            {data.intermediary_name}
          </Cut>
          <Line>
            {!!data.vip_name && (
              <SmallButton onPress={() => showLevels([data])}>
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
          <RightsPart
            rights={data.list}
            show={({ title, total_num, end_time }) =>
              showPackages([[title, total_num, end_time?.replace(/[\u4e00-\u9fa5]/g, '')]])
            }
          />
        </>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: SW(30) },
  head: { flexDirection: 'row', gap: SW(24), padding: SW(30), paddingBottom: SW(20) },
  logo: { width: SW(231), height: SW(154), borderRadius: SW(12) },
  level: { color: color.white, fontWeight: '700' },
  rights: { paddingHorizontal: SW(30), lineHeight: ST(40) },
})
