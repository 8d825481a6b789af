/*
 * Draws a paged list of service rows, with adverts among them, from whatever list state the caller
 * spreads in.
 */
import type { ComponentProps } from 'react'
import { ServiceGoodsCard } from '../../../components/cards/ServiceGoodsCard'
import { ShopPlaceholder } from '../../../components/cards/ShopCard'
import { PagedList } from '../../../components/lists/PagedList'
import { RowOrAdvert } from '../../../components/lists/RowOrAdvert'
import type { ServiceRow } from './useServices'

/**
 * The props after the spread win over the caller's, and the type leaves renderList out, so a
 * caller cannot pass its own in a literal.
 */
export const ServiceRows = (services: Omit<ComponentProps<typeof PagedList<ServiceRow>>, 'renderList'>) => (
  <PagedList
    {...services}
    maxToRenderPerBatch={4}
    skeleton={<ShopPlaceholder />}
    renderList={({ item }) => (
      <RowOrAdvert row={item}>
        <ServiceGoodsCard info={item} maxWidth={434} notShowDistance />
      </RowOrAdvert>
    )}
  />
)
