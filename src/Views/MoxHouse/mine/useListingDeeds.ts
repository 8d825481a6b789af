import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { confirm } from '@/components/dialogs/confirm'
import { holdsBackNewMember } from '@/components/payment/membership'
import { useAction, type Deed } from '@/hooks/useAction'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import { convert, HouseListKind, HouseRouteKind, ModuleType, Shelf } from '@/utils/numberings'
import { plus } from '@/utils/values'
import type { OwnListing } from './ownListing'
import { useRefreshSale } from './useRefreshSale'
import { useShelf } from './useShelf'

interface Listings {
  groupList: OwnListing[]
  patchRow(listing: OwnListing, change: Partial<OwnListing>): void
  removeRow(listing: OwnListing): void
  refresh(): void
}

/** What the owner of these listings, all of one `HouseRouteKind`, does with one of them. */
export function useListingDeeds(listings: Listings, kind: number, isDealer: boolean) {
  const type = convert(kind, HouseRouteKind, HouseListKind)
  const act = useAction()
  const remove = useRemoval(listings)
  const buyRefresh = useRefreshSale()
  const changeShelf = useShelf()

  /** However it ends, the list then tells how things stand: another window may have been first. */
  const settle = (deed: Deed<Answer>, after: (answer: Answer) => void) =>
    act(
      deed,
      (answer) => {
        after(answer)
        listings.refresh()
      },
      (refusal) => {
        tellFailure(refusal)
        listings.refresh()
      },
    )
  const shelve = ({ id }: OwnListing, status: number) =>
    settle(
      () => changeShelf(id, type, status),
      ({ msg }) => toast(msg),
    )

  return {
    refresh({ id, refresh_num }: OwnListing) {
      if (isDealer && plus(refresh_num, 0))
        return settle(
          () => HouseAgencyApi.freeRefreshHouse({ house_id: id, type }),
          () => {
            toast('刷新成功')
            for (const one of listings.groupList) listings.patchRow(one, { refresh_num: plus(one.refresh_num, -1) })
          },
        )
      act(async () => {
        if (isDealer && (await holdsBackNewMember(ModuleType.houses, listings.refresh))) return
        if (isDealer && !(await confirm('您的剩余刷新次数已用完，是否进行要购买？'))) return
        return buyRefresh(id, type, listings.refresh)
      })
    },
    takeDown: (listing: OwnListing) => shelve(listing, Shelf.off),
    putUp: (listing: OwnListing) => shelve(listing, Shelf.on),
    discard: (listing: OwnListing) =>
      remove(
        listing,
        () => HouseAgencyApi.delMyHouse({ id: listing.id, type }),
        () => toast('删除成功'),
      ),
  }
}
