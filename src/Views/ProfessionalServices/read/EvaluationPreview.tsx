import { StyleSheet, View } from 'react-native'
import { Section } from '@/components/basics/Section'
import { NavigationService } from '@/router/NavigationService'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { EvaluationItem, type ServiceEvaluation } from '../components/EvaluationItem'

interface Props {
  service_id: Id
  /** The newest. */
  evaluation: ServiceEvaluation
}

/** What somebody has said of the service, and the way to all others. */
export const EvaluationPreview = ({ service_id, evaluation }: Props) => (
  <Section title="用户评价" more="查看全部" onMore={() => NavigationService.navigate('EvaluateList', { service_id })}>
    <View style={styles.evaluation}>
      <EvaluationItem content={evaluation} />
    </View>
  </Section>
)

const styles = StyleSheet.create({ evaluation: { paddingHorizontal: SW(30) } })
