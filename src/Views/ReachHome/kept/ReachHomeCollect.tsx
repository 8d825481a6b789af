import { StyleSheet, View } from 'react-native'
import { FamilyClassifyApi } from '../../../api/FamilyClassifyApi'
import { FamilyEntryApi } from '../../../api/FamilyEntryApi'
import { KeptList, type Kept } from '../../../components/kept/KeptList'
import { useCollection } from '../../../components/kept/useCollection'
import { ClassSheet, type ClassSheetProps } from '../../../components/pickers/ClassSheet'
import { positionNow, useFirstPosition } from '../../../components/place/position'
import { useAction } from '../../../hooks/useAction'
import { color } from '../../../styles'
import { ReachHomeServiceCard, ServicePlaceholder, type HomeServiceItem } from '../components/ReachHomeServiceCard'

export default function ReachHomeCollect() {
  const act = useAction()
  const { bar, list, selection, openAll, sheet } = useCollection(
    (fields) => FamilyEntryApi.getMyCollectList<(HomeServiceItem & Kept)[]>({ ...positionNow(), ...fields }),
    ServiceClassPicker,
  )
  useFirstPosition(list.refresh)

  return (
    <View style={styles.ground}>
      {bar}
      <KeptList
        {...list}
        selection={selection}
        skeleton={<ServicePlaceholder />}
        nameOf={(service) => service.service_name}
        card={(service) => <ReachHomeServiceCard isInRow info={service} notShowDistance />}
        onDelete={(log_id) => act(() => FamilyEntryApi.delMyCollect({ log_id }), openAll)}
      />
      {sheet}
    </View>
  )
}

const ServiceClassPicker = (props: ClassSheetProps) => (
  <ClassSheet
    {...props}
    fields={['first_category_id', 'second_category_id']}
    loadFirst={() => FamilyClassifyApi.getFirstCategoryList()}
    loadSecond={(first_category_id) => FamilyClassifyApi.getSecondCategoryList({ first_category_id })}
  />
)

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: color.inputBackground } })
