import { StyleSheet, View } from 'react-native'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Ground } from '@/components/media/Picture'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/** A poster that invites employers. */
export default function AdvertisePromotion() {
  return (
    <View style={CommonStyles.container}>
      <Ground picture="/MoxAdvertise/detail/promotionIcon.png" />
      <View style={styles.button}>
        <GuardedButton
          title={t('moveInNow')}
          color={color.orange}
          uploadTo={() => NavigationService.navigate('AdvertiseEntryOptions')}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ button: { position: 'absolute', left: SW(214), bottom: SW(214) } })
