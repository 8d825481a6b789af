import { StyleSheet } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { openHouse } from '@/components/cards/openHouse'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { AppealKind, convert, HouseListKind, HouseRouteKind, HouseServerKind } from '@/utils/numberings'
import { int, plus, type Id } from '@/utils/values'
import { HouseIdentity } from '../codes'
import { HouseRows } from '../components/HouseRows'
import { useKindTabs } from '../components/useKindTabs'
import { OwnFoot } from './OwnFoot'
import { isRefused, isTakenDown, rightsTo, stateOf, type OwnListing } from './ownListing'
import { useListingDeeds } from './useListingDeeds'
import { useRecord } from './useRecord'

const { navigate } = NavigationService
const { secondHandHome, rental, commercial, transfer, newDevelopment } = HouseRouteKind
const KINDS = [secondHandHome, rental, commercial, transfer]

/** The lists of those who deal in homes. */
const DEALERS = new Map<number, typeof HouseAgencyApi.userPublishHouseList>([
  [HouseIdentity.agent, HouseAgencyApi.agentPublishHouseList],
  [HouseIdentity.agency, HouseAgencyApi.intermediaryMyHouseList],
])

interface Params {
  /** A `HouseIdentity`. Who doesn't know it leaves it out: the server tells. */
  userType?: Id
  /** The `HouseRouteKind` with which it begins. */
  first?: Id
  /** Links name it; it changes nothing. */
  is_developer?: Id
}

/** What the user offers, in every state. */
export default function MyHousing({ userType: told, first }: Params) {
  const user = useLoad(() => HouseOptionApi.userIdentity<{ user_identity?: Id }>(), [], { when: !int(told) })
  const userType = int(told) ? told : user.data.user_identity
  const isDealer = DEALERS.has(int(userType))
  const ask = DEALERS.get(int(userType)) ?? HouseAgencyApi.userPublishHouseList
  const [kind, tabs] = useKindTabs(isDealer ? [...KINDS, newDevelopment] : KINDS, first)
  const type = convert(kind, HouseRouteKind, HouseListKind)
  const houses = usePagedList((page, limit) => ask<OwnListing[]>({ page, limit, type }), [type, ask], {
    id: 'id',
    when: user.state !== 'loading',
  })

  const { refresh, takeDown, putUp, discard } = useListingDeeds(houses, kind, isDealer)
  const record = useRecord(houses, kind)

  const drawFoot = (listing: OwnListing) => {
    const may = rightsTo(listing, kind, isDealer)
    const refreshes = isDealer ? `(${plus(listing.refresh_num, 0)})` : ''
    return (
      <OwnFoot
        of={listing}
        deeds={[
          may.refresh && { title: t('refresh') + refreshes, picture: '/MoxHouse/mine/refresh.png', run: refresh },
          may.takeDown && { title: t('off'), picture: '/moxBenefits/enterprise/down.png', run: takeDown },
          may.putUp && { title: t('up'), picture: '/moxBenefits/enterprise/up.png', run: putUp },
          may.giveBack && { title: '取消收录', picture: '/MoxHouse/mine/cancelInclusion.png', run: record },
          may.edit && { title: t('edit'), picture: '/MoxHouse/mine/editor.png', run: () => edit(listing, kind) },
          may.remove && { title: t('delete'), picture: '/MoxHouse/mine/del.png', run: discard },
        ]}
      >
        <Text style={[look.secondary, isRefused(listing) && styles.refused]}>{stateOf(listing, kind)}</Text>
        {may.appeal && (
          <SmallButton onPress={() => appeal(listing, kind)}>
            <Text style={[look.hint, styles.appeal]}>申诉</Text>
          </SmallButton>
        )}
      </OwnFoot>
    )
  }

  return <HouseRows {...houses} kind={kind} bar={tabs} open={open} foot={drawFoot} />
}

const open = (listing: OwnListing, kind: Id) =>
  isTakenDown(listing) ? toast('此条信息已下架') : openHouse(listing, kind)

/** The form of commercial ones takes what it is in place of its kind. */
const edit = ({ id, publish_house_type }: OwnListing, kind: number) =>
  kind === commercial
    ? navigate('HouseBusinessPublish', { id, type: publish_house_type })
    : navigate('HousePublishInfo', { id, type: kind })

const appeal = (listing: OwnListing, kind: number) =>
  navigate('Appeal', {
    type: AppealKind.house,
    id: listing.id,
    info: listing,
    house_type: convert(kind, HouseRouteKind, HouseServerKind),
    houseRealType: kind,
  })

const styles = StyleSheet.create({
  refused: { color: color.orange },
  appeal: { textDecorationLine: 'underline' },
})
