import { StyleSheet, View } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { Page } from '@/components/basics/Page'
import { ProfileHead, type Me } from '@/components/basics/Profile'
import { PictureButton } from '@/components/buttons/PictureButton'
import { EntryRow } from '@/components/lists/EntryRow'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { SW } from '@/utils/ScreenUtils'
import { HouseIdentity } from '../codes'
import type { MineProps } from './HouseMine'

const { navigate } = NavigationService
const userType = HouseIdentity.user

const entry = (name: Parameters<typeof t>[0], height: number, open: () => void) => ({
  name: t(name),
  picture: `/MoxHouse/mine/${name}.png`,
  width: 36, // the widest picture's, so that the names stand on one line
  height,
  open,
})

const MENU = [
  entry('releaseListing', 30, () => navigate('HousePublish')),
  entry('myProperty', 30, () => navigate('MyHousing', { userType })),
  entry('RP', 32, () => navigate('RentAndPurchase')),
  entry('myCommission', 28, () => navigate('LandlordEntrustment', { publish_type: 2 })),
  entry('setTop', 30, () => navigate('HousingTop', { userType })),
  entry('myCollect', 30, () => navigate('MyCollect')),
  entry('myBrowsing', 30, () => navigate('MyRead')),
]

export function UserMine({ refresh }: MineProps) {
  const me = useLoad(() => GroupApi.MyUserInfo<Me>(), [])
  const reload = () => {
    refresh()
    me.reload()
  }
  return (
    <Page reload={reload} isReloading={me.isReloading}>
      <ProfileHead ground="/MoxHouse/mine/mineBack.png" me={me}>
        手机号：{me.data.phone}
      </ProfileHead>
      <View style={styles.banner}>
        <PictureButton
          label={t('IntermediarySettlement')}
          picture="/MoxHouse/zjrz.png"
          width={690}
          height={160}
          onPress={() => navigate('HouseIntermediaryApply')}
        />
      </View>
      <EntryRow list={MENU} />
    </Page>
  )
}

const styles = StyleSheet.create({ banner: { alignItems: 'center', marginBottom: SW(10) } })
