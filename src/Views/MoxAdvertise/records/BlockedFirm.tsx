import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { OutlinedPill } from '@/components/buttons/small'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { Icon, Photo } from '@/components/media/Picture'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'
import { recruitRows } from '../components/RecruitList'

interface Firm {
  firm_id: Id
  firm_name: string
  logo: string
  address: string
  /** The names of the jobs that it offers. */
  job_info: string[]
}

/** The companies by which the seeker doesn't want to be found. */
export default function BlockedFirm() {
  const firms = usePagedList((page, limit) => RecruitmentApi.blockedFirm<Firm[]>({ page, limit }), [], {
    id: 'firm_id',
  })
  const remove = useRemoval(firms)
  const unblock = (firm: Firm) =>
    remove(
      firm,
      () => RecruitmentApi.cancelBlockedFirm({ firm_id: firm.firm_id }),
      ({ msg }) => toast(msg),
    )
  return (
    <PagedList
      {...recruitRows}
      {...firms}
      renderList={({ item }) => <FirmRow firm={item} unblock={() => unblock(item)} />}
    />
  )
}

function FirmRow({ firm, unblock }: { firm: Firm; unblock(): void }) {
  const jobs = listOf(firm.job_info)
  const open = () => NavigationService.navigate('AdvertiseCompanyDetail', { company_id: firm.firm_id, jumpFrom: 1 })
  return (
    <Pressable role="link" style={[card.row, card.hairline, styles.row]} onPress={open}>
      <Photo uri={firm.logo} name={firm.firm_name} style={styles.logo} />
      <View style={[card.beside, styles.words]}>
        <Line>
          <Cut style={look.cardTitle}>{firm.firm_name}</Cut>
          <Gap />
          <OutlinedPill title="解除屏蔽" onPress={unblock} />
        </Line>
        {!!firm.address && (
          <Line>
            <Icon picture="/home/address.png" width={30} />
            <Cut style={look.hint}>{firm.address}</Cut>
          </Line>
        )}
        {jobs.length > 0 && (
          <Cut>
            在招职位：<Cut style={styles.jobs}>{jobs.join('、')}</Cut>
          </Cut>
        )}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: SW(24) },
  logo: { width: SW(150), height: SW(150), borderRadius: SW(12) },
  words: { justifyContent: 'center' },
  jobs: { color: color.themeColor },
})
