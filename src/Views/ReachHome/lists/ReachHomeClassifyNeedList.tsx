/*
 * Shows a paged list of home services with a search box and sort headings above it. The box and
 * the headings both end in search, which changes the shared filter, and useServices puts the
 * filter's fields into each request. The screen's parameters decide which of two server calls
 * answers.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { SearchBox, searchStyles } from '@/components/bars/SearchBar'
import { SearchInput } from '@/components/bars/SearchInput'
import { PagedList } from '@/components/lists/PagedList'
import { useFirstPosition } from '@/components/place/position'
import { isAdvert } from '@/hooks/rows'
import { useFilter } from '@/hooks/useFilter'
import { CommonStyles } from '@/styles'
import { int, type Id } from '@/utils/values'
import { ReachHomeServiceCard, ServicePlaceholder } from '../components/ReachHomeServiceCard'
import { OrderHeadings } from './OrderHeadings'
import { useServices } from './useServices'

/**
 * A press on a heading that is not selected takes its first code, and a further press takes the
 * next and wraps round. 价格 gives 1, then 2, then 1 again.
 */
const ORDERS = { 默认: [''], 价格: [1, 2], 距离: [3, 4], 销量: [5, 6] }

interface Props {
  title?: string
  goods_classify_2_id?: Id
  /** Of a collection, in place of the class. */
  id?: Id
}

/** The home services of a class or of a collection. */
export default function ReachHomeClassifyNeedList({ title, goods_classify_2_id = '', id }: Props) {
  const [filter, change] = useFilter({ order_type: 0 as Id, keywords: '' })
  // A ref, so typing neither renders the screen nor asks the server. The text counts from the next
  // search on, and a press on a sort heading is one too.
  const typed = useRef('')
  // Without an argument the present order stays, as when the keyboard submits. OrderHeadings
  // passes the new code, and the typed words go along with it.
  const search = (order_type = filter.fields.order_type) => change({ order_type, keywords: typed.current })
  const services = useServices(
    (asked) =>
      int(id)
        ? FamilyShopApi.getGoodsCollectionList({ ...asked, collection_id: id })
        : FamilyClassifyApi.homeGetServiceList({ ...asked, order: 0, goods_classify_2_id }),
    filter,
    { only: (row) => !isAdvert(row) },
  )
  useFirstPosition(services.refresh)

  return (
    <>
      <PageHeader navTitle={title} showLeftBtn type={2} />
      <View style={[searchStyles.strip, searchStyles.row]}>
        <SearchBox>
          <SearchInput
            placeholder="搜索分类"
            returnKeyType="search"
            getText={(text) => (typed.current = text)}
            onSubmitEditing={() => search()}
          />
        </SearchBox>
      </View>
      <OrderHeadings orders={ORDERS} order={filter.fields.order_type} onChoose={search} />
      <View style={CommonStyles.greyContainer}>
        <PagedList
          {...services}
          skeleton={<ServicePlaceholder />}
          renderList={({ item }) => <ReachHomeServiceCard info={item} notShowDistance />}
        />
      </View>
    </>
  )
}
