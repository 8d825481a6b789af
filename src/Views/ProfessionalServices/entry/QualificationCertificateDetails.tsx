/*
 * Lists the certificates of the expert behind a service, each as a name above its picture. They
 * are loaded by the service's id, and loaded again when that id changes. A press on a picture
 * hands it to `showPictures`.
 */
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { Text } from '@/components/basics/Text'
import { PagedList } from '@/components/lists/PagedList'
import { Photo } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import { useRows } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { ProviderCertificate } from './ProviderEntry'

/** What the expert behind a service can show. */
export default function QualificationCertificateDetails({ service_id }: { service_id: Id }) {
  // Asks with the service's id because that is all this page is given; whose certificates they are
  // is left to the server.
  const certificates = useRows(
    () => ProfessionalServicesApi.getCertificatesList<ProviderCertificate[]>({ service_id }),
    [service_id],
  )
  // A certificate has a name and a picture but no id, so its position serves as the key. That is
  // enough as long as this page just shows them and doesn't add, remove or reorder rows. The name
  // is also part of the picture's label, which would otherwise say nothing to a screen reader.
  return (
    <PagedList
      {...certificates}
      groupList={certificates.data}
      keyOf={(_, i) => i}
      renderList={({ item: { name, pic } }) => (
        <View style={styles.certificate}>
          <Text role="heading" style={[look.heading, styles.name]}>
            {name}
          </Text>
          <Pressable role="button" aria-label={`查看${name}`} onPress={() => showPictures([pic])}>
            <Photo uri={pic} style={styles.picture} />
          </Pressable>
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  certificate: { alignItems: 'center', gap: SW(24), paddingTop: SW(40), paddingHorizontal: SW(30) },
  name: { textAlign: 'center' },
  picture: { width: SW(604), height: SW(428), borderRadius: SW(16) },
})
