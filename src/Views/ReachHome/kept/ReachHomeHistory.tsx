import { StyleSheet, View } from 'react-native'
import { FamilyEntryApi } from '../../../api/FamilyEntryApi'
import { BrowsingHistory } from '../../../components/kept/BrowsingHistory'
import type { Kept } from '../../../components/kept/KeptList'
import { color } from '../../../styles'
import { ReachHomeServiceCard, ServicePlaceholder, type HomeServiceItem } from '../components/ReachHomeServiceCard'

export default function ReachHomeHistory() {
  return (
    <View style={styles.ground}>
      <BrowsingHistory
        load={FamilyEntryApi.getMyReadLogList<(HomeServiceItem & Kept)[]>}
        remove={FamilyEntryApi.delMyReadLog}
        clear={FamilyEntryApi.delAllMyReadLog}
        skeleton={<ServicePlaceholder />}
        nameOf={(service) => service.service_name}
        card={(service) => <ReachHomeServiceCard isInRow info={service} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: color.inputBackground } })
