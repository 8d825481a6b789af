import type { MenuEntry } from '@/components/lists/IconMenuGrid'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { int, type Id } from '@/utils/values'

const { navigate } = NavigationService

/** 2 keeps the user from seeing them. */
export interface Rights {
  is_look_landlord: Id
  is_look_intention_customer: Id
}

const maySee = (right?: Id) => int(right) !== 2

/** Most pictures are called as their texts. */
export const tool = (
  name: Parameters<typeof t>[0],
  imgWidth: number,
  imgHeight: number,
  onPress: () => void,
  picture: string = name,
): MenuEntry => ({ title: t(name), icon: `/MoxHouse/mine/${picture}.png`, imgWidth, imgHeight, onPress })

export const PUBLISH = tool('releaseListing', 44, 42, () => navigate('HousePublish'))
export const COMPANY_HOUSING = tool('companyHousing', 42, 40, () => navigate('CompanyHousing'))
export const RECORDS = [
  tool('myCollect', 48, 44, () => navigate('MyCollect'), 'myCollectTwo'),
  tool('myBrowsing', 44, 42, () => navigate('MyRead')),
]

/** Who may become a customer. */
export const leads = ({ is_look_landlord, is_look_intention_customer }: Partial<Rights>): MenuEntry[] => [
  {
    ...tool('entrustedByTheLandlord', 44, 42, () => navigate('LandlordEntrustment', { publish_type: 1 })),
    isShow: maySee(is_look_landlord),
  },
  {
    ...tool('intentionalCustomer', 50, 42, () => navigate('PotentialCustomers')),
    isShow: maySee(is_look_intention_customer),
  },
]
