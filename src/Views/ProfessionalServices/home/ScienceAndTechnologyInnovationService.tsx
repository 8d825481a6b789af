/*
 * Draws a search bar, four tabs and an empty list, with handlers that do nothing and no request.
 */
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { PagedList } from '@/components/lists/PagedList'

/**
 * Each `type_id` is the position in the array, so the active 1 below is the sort by price.
 */
const TABS = ['咨询次数', '价格排序', '地区', '分类'].map((type_name, type_id) => ({ type_id, type_name }))

/** It holds the place of a page to come. */
export default function ScienceAndTechnologyInnovationService() {
  return (
    <>
      <SearchBar searchTo={() => {}} removeShadow />
      <TopTabList TopTabList={TABS} activeIndex={1} handleClick={() => {}} />
      <PagedList groupList={[]} keyOf={() => ''} renderList={() => null} />
    </>
  )
}
