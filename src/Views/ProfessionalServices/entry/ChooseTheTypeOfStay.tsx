/*
 * Lists the types of expert and leads from a pressed type to the application form, which gets the
 * type's id and name. A load asks for the types and for the user's own standing together. Since it
 * runs again on return to the page, somebody who has just applied is moved on to their application
 * instead of being offered the choice once more.
 */
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { Text } from '@/components/basics/Text'
import { CardList } from '@/components/lists/CardList'
import { Icon } from '@/components/media/Picture'
import { useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { Review } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'

interface EntryType {
  id: Id
  classify_name: string
  /** What those who enter so can be asked for. */
  service_scope: string
}

const FOR_ENTRY = 2

/**
 * The part of the user's record that decides whether they still have a choice to make. There may
 * be no record at all, hence the optional reads in `load`.
 */
interface Applicant {
  is_service: Id
  examine_status?: Id
}

/** As what somebody becomes an expert. Who has applied, also just now, sees what they have handed in instead. */
export default function ChooseTheTypeOfStay() {
  const { replace } = useScreen()
  const load = async () => {
    // Of guests the second asks to sign in, before they have filled in anything.
    const [types, { data: me }] = await Promise.all([
      ProServiceApi.getClassifyList<EntryType[]>({ type: FOR_ENTRY }),
      ProfessionalServicesApi.getServiceUserInfo<Applicant | undefined>(),
    ])
    // Somebody already in service, or with an application still waiting, goes on to the details.
    // With another status, or no record, the list stays and they can apply. It replaces this page
    // instead of opening one above it, because coming back here would load again and redirect once
    // more.
    if (isOne(me?.is_service) || int(me?.examine_status) === Review.waiting) replace('EntryDetails')
    return types
  }
  const types = useRows(load, [replace], { onReturn: true })
  return (
    <CardList
      {...types}
      groupList={types.data}
      keyOf={({ id }) => id}
      draw={({ id, classify_name, service_scope }) => (
        <Pressable
          role="link"
          hitSlop={SW(24)}
          style={styles.type}
          onPress={() =>
            NavigationService.navigate('ProfessionalServicesInformationFilling', { classify_id: id, classify_name })
          }
        >
          <View style={styles.texts}>
            <Text style={look.cardTitle}>{classify_name}</Text>
            <Text numberOfLines={2} style={look.secondary}>
              {service_scope}
            </Text>
          </View>
          <Icon picture="/ProfessionalServices/other/more.png" width={15} height={25} />
        </Pressable>
      )}
    />
  )
}

const styles = StyleSheet.create({
  type: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  texts: { flex: 1, gap: SW(12) },
})
