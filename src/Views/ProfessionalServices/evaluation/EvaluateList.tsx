/*
 * Pages through the evaluations of one service and draws each as a padded `EvaluationItem`. The
 * pager's whole result is spread into `PagedList`, so paging state and records reach the list
 * without being handled here. A new `service_id` is the one thing that changes the request.
 */
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { ProServiceType } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { EvaluationItem, type ServiceEvaluation } from '../components/EvaluationItem'

/** What customers say of a service and of all else that its expert offers. */
export default function EvaluateList({ service_id }: { service_id: Id }) {
  const evaluations = usePagedList(
    (page, limit) => {
      // The page is given no type, so the request names consulting whatever the service is.
      const service_type = ProServiceType.consulting
      return ProfessionalServicesApi.getEvaluateList<ServiceEvaluation[]>({ service_id, service_type, page, limit })
    },
    [service_id],
    { id: 'evaluate_id' },
  )
  return (
    <PagedList
      {...evaluations}
      renderList={({ item }) => (
        <View style={styles.row}>
          <EvaluationItem content={item} />
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({ row: { paddingHorizontal: SW(30) } })
