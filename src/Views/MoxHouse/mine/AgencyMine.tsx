/*
 * Shows the page of an agency, with its profile, its membership and its tools. The profile is
 * loaded here and laid out by OfficePage, which gets the tools in three titled groups: housing,
 * staff and records. Tools that need nothing from the component are built once beside it, the two
 * others on each render. The rights passed in and those of the profile together decide which leads
 * appear.
 */
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { Ground, Icon } from '@/components/media/Picture'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { CompanyLine } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { HouseIdentity } from '../codes'
import type { MineProps } from './HouseMine'
import { OfficePage } from './OfficePage'
import { COMPANY_HOUSING, leads, PUBLISH, RECORDS, tool, type Rights } from './tools'
import { useRefreshAll } from './useRefreshAll'

const { navigate } = NavigationService
/**
 * Tells the housing pages opened from here whose homes they deal with.
 */
const userType = HouseIdentity.agency

/** Tells the pages of orders, invoices and memberships, which other lines have too, that they are opened from here. */
const HERE = { type: CompanyLine.houses }

/**
 * Being Rights as well, the loaded profile can be handed to leads as it is.
 */
interface Agency extends Rights {
  logo: string
  name: string
  phone: string
  business_area: string
  address_info: string
  /** 1 member. */
  is_vip: Id
  vip_name: string
  /** Of the membership. */
  expire_time: string
}

/**
 * Stays outside the component because its target depends on no prop.
 */
const SET_TOP = tool('setTop', 42, 42, () => navigate('HousingTop', { userType }))
const BOUGHT = [
  tool('controlOverInvoices', 50, 42, () => navigate('InvoiceManagement', HERE)),
  tool('myOrder', 38, 46, () => navigate('CompanyOrder', HERE)),
]
const MEMBER_SERVICE = tool('memberService', 48, 42, () => navigate('MemberServices'))
const STAFF = [
  tool('myStaff', 44, 42, () => navigate('MyStaff')),
  tool('changeStoreManager', 44, 42, () => navigate('ChangeStoreManager')),
  tool('dataSetting', 44, 42, () => navigate('HouseIntermediaryApply', { type: 2 })),
  tool('employeeAuthority', 30, 42, () => navigate('EmployeeAuthority')),
]

/**
 * MineProps brings refresh, which goes on to OfficePage, and is_developer, which myProperty passes
 * to its page; whatever is left counts as rights.
 */
export function AgencyMine({ refresh, is_developer, ...rights }: MineProps) {
  // Who comes back from handing on the agency is refused before this view has gone.
  const load = () => quietly(() => HouseAgencyApi.intermediaryBaseInfo<Agency>())
  // With onReturn the profile is asked for again on coming back, as pages opened from here, such
  // as the change of store manager, may have altered it.
  const agency = useLoad(load, [], { onReturn: true })
  // Taken apart without a check, so data has to be an object even before the first answer.
  const { logo, name, phone, business_area, address_info, is_vip, vip_name, expire_time } = agency.data
  const myProperty = tool('myProperty', 42, 42, () => navigate('MyHousing', { userType, is_developer }))
  // useRefreshAll is a hook, so this line must run on every render, outside any condition and in
  // the same order.
  const refreshAll = tool('clickRefresh', 42, 42, useRefreshAll(HouseAgencyApi.intermediaryAllRefreshNum))

  // The agency's name fills both name and agency. For leads the profile is spread after the props,
  // so its rights win where both have the same one. The strip with the term and the upgrade button
  // appears only when is_vip is 1.
  return (
    <OfficePage
      profile={agency}
      refresh={refresh}
      picture={logo}
      width={231}
      name={name}
      phone={phone}
      area={business_area}
      agency={name}
      address={address_info}
      tools={[
        [
          t('housingManagement'),
          [
            PUBLISH,
            myProperty,
            COMPANY_HOUSING,
            SET_TOP,
            refreshAll,
            MEMBER_SERVICE,
            ...leads({ ...rights, ...agency.data }),
            ...BOUGHT,
          ],
        ],
        [t('staffManagement'), STAFF],
        [t('myNotes'), RECORDS],
      ]}
    >
      {isOne(is_vip) && (
        <View style={styles.member}>
          <Ground picture="/MoxHouse/mine/memberBack.png" />
          <Icon picture="/MoxHouse/mine/vip.png" width={40} height={36} />
          <Text numberOfLines={2} style={[look.secondary, styles.gold, styles.term]}>
            {vip_name}有效期{expire_time}
          </Text>
          <OutlinedPill title="升级套餐" tint={GOLD} onPress={() => navigate('MemberPackage', HERE)} />
        </View>
      )}
    </OfficePage>
  )
}

/**
 * Has to stand before styles, which reads it as the module loads; the component reads it later,
 * when it renders.
 */
const GOLD = '#FFD98A'

const styles = StyleSheet.create({
  member: { flexDirection: 'row', alignItems: 'center', gap: SW(16), minHeight: SW(88), paddingHorizontal: SW(24) },
  gold: { color: GOLD },
  term: { flex: 1 },
})
