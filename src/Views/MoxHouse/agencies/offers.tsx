import type { ComponentProps, ReactNode } from 'react'
import type { Answer } from '@/api/client/operation'
import { DetailSkeleton } from '@/components/basics/DetailPart'
import { usePagedList } from '@/hooks/usePagedList'
import { HouseRows, type HouseRow } from '../components/HouseRows'

export interface WithHouses {
  house_list?: { list: HouseRow[]; count: number }
}

type Ask<Who, Broker> = (fields: Who & { page: number; limit: number }) => Promise<Answer<Broker>>

/** An agency or an agent, with the houses that they offer. */
export function useOffers<Who extends object, Broker extends WithHouses>(ask: Ask<Who, Broker>, who: Who) {
  const houses = usePagedList(
    async (page, limit) => {
      const answer = await ask({ ...who, page, limit })
      return { ...answer, list: [], ...answer.data?.house_list }
    },
    [ask, who],
    // Houses of two kinds may have the same id.
    { id: (house) => `${house.type} ${house.id}` },
  )
  return { ...houses, isReady: houses.beside.code === 200 }
}

interface Props extends ComponentProps<typeof HouseRows> {
  isReady: boolean
  /** What the page says first, once its record is here. */
  children: ReactNode
}

export const Offers = ({ isReady, children, ...houses }: Props) => (
  <HouseRows
    {...houses}
    ListHeaderComponent={isReady ? <>{children}</> : houses.state === 'loading' ? <DetailSkeleton /> : null}
  />
)
