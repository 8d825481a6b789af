import type { ComponentProps, ReactNode } from 'react'
import { DetailPart, DetailSkeleton } from '@/components/basics/DetailPart'
import { ImgContent } from '@/components/basics/Placeholders'
import { listOf, type Id } from '@/utils/values'
import { HouseAgentContactRow, isOwned, type HouseAgent } from './HouseAgentContactRow'
import { HouseRows } from './HouseRows'
import { HouseSurroundings } from './HouseSurroundings'

interface Props extends ComponentProps<typeof HouseRows> {
  lng?: Id
  lat?: Id
  agents?: HouseAgent[]
  /** As `HouseAgentContactRow` takes it. */
  houseMold?: string
  /** What the page says of the house, once its record is here. */
  children?: ReactNode
}

/** A house with what is near it and whom to ask, above others of its kind. */
export const HousePage = ({ lng, lat, agents, houseMold, children, ...others }: Props) => (
  <HouseRows
    {...others}
    hideEmptyCom
    initialNumToRender={5} // below the fold
    ListHeaderComponent={
      children ? (
        <>
          {children}
          <DetailPart title="周边配套">{!!lng && !!lat && <HouseSurroundings lng={lng} lat={lat} />}</DetailPart>
          {listOf(agents).length > 0 && (
            <DetailPart title={isOwned(houseMold) ? '房东' : '推荐经纪人'}>
              {listOf(agents).map((agent, i) => (
                <HouseAgentContactRow key={i} content={agent} houseMold={houseMold} />
              ))}
            </DetailPart>
          )}
          {others.groupList.length > 0 && <DetailPart title="相关推荐" />}
        </>
      ) : others.state === 'loading' ? (
        <Skeleton />
      ) : null
    }
  />
)

const Skeleton = () => (
  <>
    <ImgContent width={750} height={536} />
    <DetailSkeleton />
  </>
)
