import { tellFailure } from '@/api/client/ApiClient'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { convert, HouseRouteKind, HouseServerKind } from '@/utils/numberings'
import { isOne, plus } from '@/utils/values'
import type { OwnListing } from './ownListing'

interface Listings {
  patchRow(listing: OwnListing, change: Partial<OwnListing>): void
  refresh(): void
}

/** Gives `record`, by which an agent takes one of the agency's listings among their own, or gives it back. */
export function useRecord({ patchRow, refresh }: Listings, kind: number) {
  const act = useAction()
  const type = convert(kind, HouseRouteKind, HouseServerKind)

  return (listing: OwnListing) => {
    const isRecorded = isOne(listing.is_record)
    act(
      () => HouseAgencyApi.addAgentRecordHouse({ house_id: listing.id, type }),
      () => {
        patchRow(listing, {
          is_record: isRecorded ? 2 : 1,
          record_num: plus(listing.record_num, isRecorded ? -1 : 1),
        })
        toast(isRecorded ? '取消收录' : '收录成功')
      },
      (refusal) => {
        tellFailure(refusal)
        refresh() // it may have been done all the same, and the next press would undo it
      },
    )
  }
}
