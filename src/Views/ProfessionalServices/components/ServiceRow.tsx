/*
 * Draws one row of a mixed list: `RowOrAdvert` gets the row itself together with the service card
 * to show in it. A press on the card goes to `openProService` unless the caller passes its own
 * `open`.
 */
import { openProService } from '../../../components/cards/openProService'
import { ServiceItemCard, type ProServiceItem } from '../../../components/cards/ServiceItemCard'
import { RowOrAdvert } from '../../../components/lists/RowOrAdvert'
import type { OrAdvert } from '../../../components/media/AdvertItem'

interface Props {
  row: OrAdvert<ProServiceItem>
  open?(service: ProServiceItem): void
}

/** A service in a list, or an advert between two of them. */
export const ServiceRow = ({ row, open = openProService }: Props) => (
  <RowOrAdvert row={row}>
    <ServiceItemCard content={row} service_type={row.service_type} handleClick={open} />
  </RowOrAdvert>
)
