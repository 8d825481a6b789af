import { StyleSheet } from 'react-native'
import { tellFailure } from '../../../api/client/ApiClient'
import type { Answer } from '../../../api/client/operation'
import { HouseAgencyApi } from '../../../api/HouseAgencyApi'
import { Text } from '../../../components/basics/Text'
import { SmallButton } from '../../../components/buttons/small'
import { openHouse } from '../../../components/cards/openHouse'
import { confirm } from '../../../components/dialogs/confirm'
import { useAction, type Deed } from '../../../hooks/useAction'
import { usePagedList } from '../../../hooks/usePagedList'
import { useRemoval } from '../../../hooks/useRemoval'
import { t } from '../../../i18n'
import { toast } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { convert, HouseListKind, HouseRouteKind, HouseServerKind } from '../../../utils/numberings'
import { int, plus, type Id } from '../../../utils/values'
import { HouseIdentity } from '../codes'
import { HouseRows } from '../components/HouseRows'
import { useKindTabs } from '../components/useKindTabs'
import { OwnFoot } from './OwnFoot'
import { isRefused, isTakenDown, rightsTo, Shelf, stateOf, type OwnListing } from './ownListing'
import { useRecord } from './useRecord'
import { useRefreshSale } from './useRefreshSale'
import { useShelf } from './useShelf'

const { navigate } = NavigationService
const { secondHandHome, rental, commercial, transfer, newDevelopment } = HouseRouteKind
const KINDS = [secondHandHome, rental, commercial, transfer]

/** The lists of those who deal in homes. */
const DEALERS = new Map<number, typeof HouseAgencyApi.userPublishHouseList>([
  [HouseIdentity.agent, HouseAgencyApi.agentPublishHouseList],
  [HouseIdentity.agency, HouseAgencyApi.intermediaryMyHouseList],
])

const APPEAL_HOUSE = 4

interface Params {
  /** A `HouseIdentity`; left out: a private user. */
  userType?: Id
  /** Links name it; it changes nothing. */
  is_developer?: Id
}

/** What the user offers, in every state. */
export default function MyHousing({ userType }: Params) {
  const ofDealer = DEALERS.get(int(userType))
  const [kind, tabs] = useKindTabs(ofDealer ? [...KINDS, newDevelopment] : KINDS)
  const type = convert(kind, HouseRouteKind, HouseListKind)
  const ask = ofDealer ?? HouseAgencyApi.userPublishHouseList
  const houses = usePagedList((page, limit) => ask<OwnListing[]>({ page, limit, type }), [type, ask], {
    id: 'id',
    onReturn: true,
  })

  const act = useAction()
  const remove = useRemoval(houses)
  const record = useRecord(houses, kind)
  const buyRefresh = useRefreshSale()
  const changeShelf = useShelf()

  /** However it ends, the list then tells how things stand: another window may have been first. */
  const settle = (deed: Deed<Answer>, after: (answer: Answer) => void) =>
    act(
      deed,
      (answer) => {
        after(answer)
        houses.refresh()
      },
      (refusal) => {
        tellFailure(refusal)
        houses.refresh()
      },
    )
  const shelve = ({ id }: OwnListing, status: number) =>
    settle(
      () => changeShelf(id, type, status),
      ({ msg }) => toast(msg),
    )
  const refreshFree = ({ id }: OwnListing) =>
    settle(
      () => HouseAgencyApi.freeRefreshHouse({ house_id: id, type }),
      () => {
        for (const row of houses.groupList) houses.patchRow(row, { refresh_num: plus(row.refresh_num, -1) })
        toast('刷新成功')
      },
    )
  const refreshPaid = ({ id }: OwnListing) =>
    act(async () => {
      if (ofDealer && !(await confirm('您的剩余刷新次数已用完，是否进行要购买？'))) return
      return buyRefresh(id, type, houses.refresh)
    })
  const discard = (listing: OwnListing) =>
    remove(
      listing,
      () => HouseAgencyApi.delMyHouse({ id: listing.id, type }),
      () => toast('删除成功'),
    )

  const drawFoot = (listing: OwnListing) => {
    const may = rightsTo(listing, kind, !!ofDealer)
    const free = plus(listing.refresh_num, 0)
    return (
      <OwnFoot
        of={listing}
        buttons={[
          may.refresh && {
            title: ofDealer ? `${t('refresh')}(${free})` : t('refresh'),
            picture: '/MoxHouse/mine/refresh.png',
            run: ofDealer && free ? refreshFree : refreshPaid,
          },
          may.takeDown && {
            title: t('off'),
            picture: '/moxBenefits/enterprise/down.png',
            run: () => shelve(listing, Shelf.off),
          },
          may.putUp && {
            title: t('up'),
            picture: '/moxBenefits/enterprise/up.png',
            run: () => shelve(listing, Shelf.on),
          },
          may.giveBack && { title: '取消收录', picture: '/MoxHouse/mine/cancelInclusion.png', run: record },
          may.edit && { title: t('edit'), picture: '/MoxHouse/mine/editor.png', run: () => edit(listing, kind) },
          may.remove && { title: t('delete'), picture: '/MoxHouse/mine/del.png', run: discard },
        ]}
      >
        <Text style={[look.secondary, isRefused(listing) && styles.refused]}>{stateOf(listing)}</Text>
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
    type: APPEAL_HOUSE,
    id: listing.id,
    info: listing,
    house_type: convert(kind, HouseRouteKind, HouseServerKind),
    houseRealType: kind,
  })

const styles = StyleSheet.create({
  refused: { color: color.red },
  appeal: { textDecorationLine: 'underline' },
})
