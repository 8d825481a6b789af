import { StyleSheet, View } from 'react-native'
import { PageHeader } from '../../../components/bars/PageHeader'
import { MessageBell } from '../../../components/buttons/MessageBell'
import { Icon } from '../../../components/media/Picture'
import { t } from '../../../i18n'
import { color } from '../../../styles'
import { int } from '../../../utils/values'
import { ActsAs, Review } from '../codes'
import { RecruitBottomBar } from '../components/RecruitBottomBar'
import { useRecruitIdentity, type RecruitIdentity } from '../components/useRecruitIdentity'
import { EmployerCentre } from './EmployerCentre'
import { SeekerCentre } from './SeekerCentre'

/** Until they are approved, employers get the seekers' face, whatever they act as. */
const isEmployerFace = ({ current_identity, examine_status }: Partial<RecruitIdentity>) =>
  int(current_identity) === ActsAs.employer &&
  ![Review.underWay, Review.refused].some((one) => one === int(examine_status))

export default function AdvertiseMine() {
  const recruit = useRecruitIdentity({ needsLogin: true })
  const Face = isEmployerFace(recruit.identity.data) ? EmployerCentre : SeekerCentre
  return (
    <View style={styles.screen}>
      <Icon
        picture="/LocalECommerce/user/userBack.png"
        width={750}
        height={598}
        resizeMode="stretch"
        style={styles.ground}
      />
      <PageHeader navTitle={t('user')} showLeftBtn type={1}>
        <MessageBell imgType={2} />
      </PageHeader>
      <Face {...recruit} />
      <RecruitBottomBar bottomData={recruit.menu} route="AdvertiseMine" />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.inputBackground },
  ground: { position: 'absolute', width: '100%' },
})
