import type { ComponentProps } from 'react'
import { GroupDiscussPlaceholder } from '@/components/basics/Placeholders'
import { PagedList } from '@/components/lists/PagedList'
import { SW } from '@/utils/ScreenUtils'
import { JumpType } from '../codes'
import type { CirclePost } from './CirclePost'
import { CirclePostCard } from './CirclePostCard'

interface Props extends Omit<ComponentProps<typeof PagedList<CirclePost>>, 'renderList'> {
  /** What this list's cards have of their own. */
  card?(post: CirclePost): Partial<ComponentProps<typeof CirclePostCard>>
}

/** Cards are tall and full of pictures: a list that draws more of them at once stutters. */
export const fewAtOnce = { initialNumToRender: 3, maxToRenderPerBatch: 2 }

/** Posts page by page: spread `usePagedList(…, { id: 'discuss_id' })` into it. */
export const PostList = ({ card, ...list }: Props) => (
  <PagedList
    skeleton={<GroupDiscussPlaceholder />}
    contentContainerStyle={!list.ListHeaderComponent && roomAbove}
    {...fewAtOnce}
    {...list}
    renderList={({ item }) => <CirclePostCard groupInfo={item} jumpType={JumpType.navigate} {...card?.(item)} />}
  />
)

const roomAbove = { paddingTop: SW(30) }
