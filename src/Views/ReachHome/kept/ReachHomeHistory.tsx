/*
 * Binds the shared BrowsingHistory to the home services' read log: the calls that load, remove and
 * clear it are passed as functions, so BrowsingHistory decides when they run, and this page keeps
 * no state.
 */
import { StyleSheet, View } from 'react-native'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { card } from '@/components/cards/listing'
import { BrowsingHistory } from '@/components/kept/BrowsingHistory'
import type { Kept } from '@/components/kept/KeptList'
import { CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ReachHomeServiceCard, ServicePlaceholder, type HomeServiceItem } from '../components/ReachHomeServiceCard'

/**
 * The type argument after getMyReadLogList fixes the row type without a wrapping arrow function,
 * and nameOf and card read their service as that type.
 */
export default function ReachHomeHistory() {
  return (
    <View style={CommonStyles.greyContainer}>
      <BrowsingHistory
        load={FamilyEntryApi.getMyReadLogList<(HomeServiceItem & Kept)[]>}
        remove={FamilyEntryApi.delMyReadLog}
        clear={FamilyEntryApi.delAllMyReadLog}
        skeleton={<ServicePlaceholder />}
        rowStyle={styles.row}
        nameOf={(service) => service.service_name}
        card={(service) => <ReachHomeServiceCard info={service} style={card.panel} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ row: { marginTop: SW(20) } })
