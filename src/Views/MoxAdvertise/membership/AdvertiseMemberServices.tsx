/*
 * Shows an employer's membership, or leads to buying one. `is_vip` and `isJoining` decide between
 * three cases: a member sees level, benefits and quotas; someone whose purchase is still being
 * processed sees a hint to refresh; anyone else is asked to join and leaves the screen either way.
 * Details of the level and of a quota are fetched only when tapped, and shown in a dialog of their
 * own.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { DetailPart, DetailSkeleton } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { OutlinedPill, SmallButton } from '@/components/buttons/small'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { confirm } from '@/components/dialogs/confirm'
import { Icon, Photo } from '@/components/media/Picture'
import { RightsPart, showLevels, showPackages, type Level, type Right } from '@/components/payment/memberRights'
import { isJoining } from '@/components/payment/membership'
import { rowsOf } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { CompanyLine, ModuleType } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'

/**
 * `filed` is spelled as the server sends it; `showQuota` sends the same value back under the name
 * `field`.
 */
interface Quota extends Right {
  /** Its name on the wire. */
  filed: string
}

interface FirmVipInfo {
  /** 1 a member, 2 not. */
  is_vip: Id
  logo?: string
  firm_name?: string
  vip_name?: string
  /**
   * The entries have no id, so the page uses their place in the list as the key.
   */
  vip_desc_list?: { vip_name?: string; vip_desc?: string }[]
  list?: Quota[]
}

interface Bought {
  title?: string
  total_name?: Id
  end_time?: string
}

/**
 * Given to the package screen on both ways there: in place of this screen for someone who joins,
 * and on top of it for a member who upgrades.
 */
const PACKAGES = { type: CompanyLine.jobs }

/** An employer's membership, and what is left of it. */
export default function AdvertiseMemberServices() {
  const membership = useLoad(() => RecruitmentApi.firmVipInfo<FirmVipInfo>(), [], { onReturn: true })
  const { data } = membership
  const isMember = isOne(data.is_vip)
  // Keeps someone who has just paid, but whom the server doesn't count as a member yet, from being
  // asked to join again.
  const hasPaid = isJoining(ModuleType.jobs, data.is_vip)

  const act = useAction()
  const { close, replace } = useScreen()
  // As an effect event it reads the current state and flags without making them dependencies, so
  // the question comes with a new answer and not with every render.
  const offer = useEffectEvent(() => {
    // Until the answer is there `is_vip` is unknown, and a member would be taken for none.
    if (membership.state !== 'ready' || isMember || hasPaid) return
    // With `is_vip` 2 and no purchase under way the question appears. Accepting replaces this
    // screen, so that going back from the packages doesn't lead to an empty page and the same
    // question; declining closes it.
    act(async () => ((await confirm('请先开通会员！')) ? replace('MemberPackage', PACKAGES) : close()))
  })
  // Runs on mount too, where the check of the state makes it do nothing unless the answer is
  // already there.
  useEffect(() => offer(), [data])

  // The same request serves both dialogs: type 1 asks for the levels, type 2 for the packages
  // behind one quota.
  const showLevel = () =>
    act(
      () => RecruitmentApi.vipDetails<Level[]>({ type: 1 }),
      (answer) => showLevels(rowsOf(answer)),
    )
  // `showPackages` takes rows of plain cells, so the order of title, total and end date here is
  // the order it receives.
  const showQuota = ({ filed }: Quota) =>
    act(
      () => RecruitmentApi.vipDetails<Bought[]>({ type: 2, field: filed }),
      (answer) => showPackages(rowsOf(answer).map(({ title, total_name, end_time }) => [title, total_name, end_time])),
    )

  return (
    <Page {...membership} skeleton={<DetailSkeleton />} style={styles.page}>
      {hasPaid && <Text style={[look.hint, styles.joining]}>会员开通中，请稍后刷新</Text>}
      {isMember && (
        <>
          <View style={styles.head}>
            <Photo uri={data.logo} name={data.firm_name} style={styles.logo} />
            <View style={card.beside}>
              <Cut lines={2} style={look.heading}>
                {data.firm_name}
              </Cut>
              <Line>
                <SmallButton style={styles.level} onPress={showLevel}>
                  <Icon picture="/MoxAdvertise/user/userMembercopy.png" width={30} />
                  <Cut style={styles.levelName}>{data.vip_name}</Cut>
                </SmallButton>
                <Gap />
                <OutlinedPill title="升级套餐" onPress={() => NavigationService.navigate('MemberPackage', PACKAGES)} />
              </Line>
            </View>
          </View>
          <DetailPart title="权益说明：">
            {listOf(data.vip_desc_list).map(({ vip_name, vip_desc }, at) => (
              <View key={at} style={styles.benefit}>
                <Text style={look.cardTitle}>{vip_name}</Text>
                <Text style={styles.words}>{vip_desc}</Text>
              </View>
            ))}
          </DetailPart>
          <RightsPart rights={data.list} show={showQuota} />
        </>
      )}
    </Page>
  )
}

/**
 * `level` may shrink, so a long level name gives way to the upgrade button beside it.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: SW(40) },
  joining: { padding: SW(30), textAlign: 'center' },
  head: { flexDirection: 'row', gap: SW(24), padding: SW(30), paddingBottom: SW(10) },
  logo: { width: SW(168), height: SW(168), borderRadius: SW(12) },
  level: { flexShrink: 1, paddingHorizontal: SW(16), borderRadius: SW(8), backgroundColor: '#FFF0E5' },
  levelName: { ...look.secondary, color: color.orange },
  benefit: { gap: SW(8) },
  words: { ...look.secondary, lineHeight: ST(40) },
})
