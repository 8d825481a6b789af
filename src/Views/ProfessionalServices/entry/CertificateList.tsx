/*
 * Shows the certificates of a form, with a picture and a delete button for each, and opens another
 * page to add one. It keeps no state of its own: adding and removing both go through `change` as
 * functions of the current form, so the list lives in the form that passes it in.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SignButton } from '@/components/buttons/small'
import { FormRow } from '@/components/forms/FormRow'
import { Photo } from '@/components/media/Picture'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { ProviderCertificate } from './ProviderEntry'

interface Certified {
  certificates: ProviderCertificate[]
}

interface Props extends Certified {
  change(next: (form: Certified) => Certified): void
}

/** Of a form: what proves that somebody is an expert. Each is added on a page of its own. */
export function CertificateList({ certificates, change }: Props) {
  const add = () =>
    NavigationService.navigate('ProfessionalServicesAddCertificate', {
      // Runs later, when the other page hands a certificate back, so it builds on the form as it
      // is then. The `certificates` of this render may be outdated by that time, and using them
      // would lose what has changed since.
      returnData: (added) => change((form) => ({ certificates: [...form.certificates, added] })),
    })
  // Compares by identity, not by name or picture, so of two certificates with equal contents just
  // the pressed one goes.
  const remove = (removed: ProviderCertificate) =>
    change((form) => ({ certificates: form.certificates.filter((one) => one !== removed) }))
  return (
    <>
      <FormRow
        title="资质证书"
        right={<SignButton title="添加证书" picture="/ProfessionalServices/InformationFilling/add.png" onPress={add} />}
      />
      {certificates.map((certificate, i) => (
        <View key={i} style={styles.certificate}>
          <View style={styles.head}>
            <Text style={[look.body, styles.name]}>{certificate.name}</Text>
            <SignButton
              title={t('delete')}
              picture="/ProfessionalServices/InformationFilling/delect.png"
              onPress={() => remove(certificate)}
            />
          </View>
          <Photo uri={certificate.pic} style={styles.picture} />
        </View>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  certificate: { gap: SW(16), paddingTop: SW(24) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SW(20) },
  name: { flexShrink: 1 },
  picture: { width: SW(302), height: SW(214), borderRadius: SW(12) },
})
