/*
 * Shows the services that the user has collected, to be narrowed by class or deleted.
 * `useCollection` supplies the bar, the rows, the selection and the sheet, and this page adds the
 * requests and the card.
 */
import { StyleSheet, View } from 'react-native'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { card } from '@/components/cards/listing'
import { KeptList, type Kept } from '@/components/kept/KeptList'
import { useCollection } from '@/components/kept/useCollection'
import { ClassSheet, type ClassSheetProps } from '@/components/pickers/ClassSheet'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { useAction } from '@/hooks/useAction'
import { CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ReachHomeServiceCard, ServicePlaceholder, type HomeServiceItem } from '../components/ReachHomeServiceCard'

export default function ReachHomeCollect() {
  const act = useAction()
  // The fields of the collection follow the position, so they win where names are the same.
  const { bar, list, selection, showAll, sheet } = useCollection(
    (fields) => FamilyEntryApi.getMyCollectList<(HomeServiceItem & Kept)[]>({ ...positionNow(), ...fields }),
    ServiceClassPicker,
  )
  // The request carries the position, so the list has to be asked again once the first one is
  // known.
  useFirstPosition(list.refresh)

  // Deleting goes by the `log_id` of the record, not by the service, and `showAll` follows it.
  return (
    <View style={CommonStyles.greyContainer}>
      {bar}
      <KeptList
        {...list}
        selection={selection}
        skeleton={<ServicePlaceholder />}
        rowStyle={styles.row}
        nameOf={(service) => service.service_name}
        card={(service) => <ReachHomeServiceCard info={service} style={card.panel} notShowDistance />}
        onDelete={(log_id) => act(() => FamilyEntryApi.delMyCollect({ log_id }), showAll)}
      />
      {sheet}
    </View>
  )
}

/**
 * Stands outside the page so that it stays the same component between renders; one made inside
 * would be mounted anew each time. The second level is loaded for the chosen first one.
 */
const ServiceClassPicker = (props: ClassSheetProps) => (
  <ClassSheet
    {...props}
    fields={['first_category_id', 'second_category_id']}
    loadFirst={() => FamilyClassifyApi.getFirstCategoryList()}
    loadSecond={(first_category_id) => FamilyClassifyApi.getSecondCategoryList({ first_category_id })}
  />
)

const styles = StyleSheet.create({ row: { marginTop: SW(20) } })
