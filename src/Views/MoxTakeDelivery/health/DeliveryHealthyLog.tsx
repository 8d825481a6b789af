import { StyleSheet } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Text } from '@/components/basics/Text'
import { RoundButton } from '@/components/buttons/RoundButton'
import { SmallButton } from '@/components/buttons/small'
import { Gap, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { HealthReport } from './HealthReport'

const { navigate } = NavigationService

const TESTED = ['', '是', '否']
const VACCINATED = ['', '已接种', '未接种']
const REVIEW = ['', '待审核', '审核通过', '审核拒绝']

/** What a courier has reported of the own health, day by day. */
export default function DeliveryHealthyLog() {
  const reports = usePagedList((page, limit) => DeliverOrderApi.deliverHealthLog<HealthReport[]>({ page, limit }), [], {
    id: 'id',
  })
  return (
    <CardList {...reports} draw={(report) => <Report {...report} />}>
      <RoundButton
        title={t('AddDeliveryHealthyLog')}
        btnWidth={SW(400)}
        sure={() => navigate('AddDeliveryHealthyLog')}
      />
    </CardList>
  )
}

const Report = ({ id, temperature, create_time, is_nuclein, is_vaccine, examine_status }: HealthReport) => (
  <>
    <Line>
      <Text style={look.cardTitle}>体温：{temperature}</Text>
      <Gap />
      <Text style={look.hint}>{create_time}</Text>
    </Line>
    <Line style={styles.checks}>
      <Text style={look.secondary}>是否核酸检测：{TESTED[int(is_nuclein)]}</Text>
      <Text style={look.secondary}>是否接种疫苗：{VACCINATED[int(is_vaccine)]}</Text>
    </Line>
    <Line>
      <SmallButton onPress={() => navigate('AddDeliveryHealthyLog', { id })}>
        <Text style={[look.secondary, styles.link]}>点击查看疫苗接种情况</Text>
      </SmallButton>
      <Gap />
      <Text style={[look.secondary, styles.review]}>{REVIEW[int(examine_status)]}</Text>
    </Line>
  </>
)

const styles = StyleSheet.create({
  checks: { columnGap: SW(50) },
  link: { color: color.themeColor, textDecorationLine: 'underline' },
  review: { color: color.themeColor },
})
