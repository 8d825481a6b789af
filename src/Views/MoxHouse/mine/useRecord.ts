import { HouseAgencyApi } from '../../../api/HouseAgencyApi'
import { useToggle } from '../../../hooks/useToggle'
import { toast } from '../../../platform/overlays'
import { convert, HouseRouteKind, HouseServerKind } from '../../../utils/numberings'
import { plus } from '../../../utils/values'
import type { OwnListing } from './ownListing'

interface Listings {
  patchRow(listing: OwnListing, change: Partial<OwnListing>): void
}

/** Gives `record`, by which an agent takes one of the agency's listings among their own, or gives it back. */
export function useRecord({ patchRow }: Listings, kind: number) {
  const toggle = useToggle()

  return (listing: OwnListing) =>
    toggle(
      { data: listing, patch: (change) => patchRow(listing, change) },
      'is_record',
      () =>
        HouseAgencyApi.addAgentRecordHouse({
          house_id: listing.id,
          type: convert(kind, HouseRouteKind, HouseServerKind),
        }),
      (isRecorded) => {
        patchRow(listing, { record_num: plus(listing.record_num, isRecorded ? 1 : -1) })
        toast(isRecorded ? '收录成功' : '取消收录')
      },
    )
}
