import { LocalInformationApi } from '@/api/LocalInformationApi'
import { useToggle, type Held } from '@/hooks/useToggle'
import { isOne, type Id } from '@/utils/values'
import type { ContentKind } from '../codes'
import type { ValueOf } from '@/utils/numberings'

interface Marked {
  is_praise?: Id
  praise_num?: Id
  is_collect?: Id
}

/** The presses that like and collect an article, a video or a release, or take that back. */
export function useNewsMarks<News extends Marked>(held: Held<News>, id: Id, kind: ValueOf<typeof ContentKind>) {
  const toggle = useToggle()
  const { addMyPraise, delMyPraise, addMyCollect, cancelcollect } = LocalInformationApi
  return {
    like: () => toggle(held, 'is_praise', (state) => (isOne(state) ? addMyPraise : delMyPraise)({ type: kind, id })),
    collect: () =>
      toggle(held, 'is_collect', (state) => (isOne(state) ? addMyCollect : cancelcollect)({ collect_type: kind, id })),
  }
}
