import { StyleSheet, View } from 'react-native'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { owesDeposit } from '@/components/payment/sellerDues'
import { rowsOf } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { useShellTitle } from '@/hooks/useShellTitle'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import type { ShopEntry } from '@/utils/shopEntry'
import type { Id } from '@/utils/values'
import { NEW, shopKindOf } from '../components/shopKinds'
import { OfferList } from './OfferList'
import { useTemplatePicker, type GoodsTemplate } from './TemplatePicker'

const SORTS = ['最新', '销量', '价格', '库存'].map((type_name, at) => ({ type_id: at + 1, type_name }))

/** All that a shop sells. `comeType` 2 is for home services. */
export default function LocalECommerceGoodsManagement({ comeType }: { comeType?: Id }) {
  const kind = shopKindOf(comeType)
  useShellTitle(`${kind.called}管理`)
  const [filter, change] = useFilter({ order: SORTS[0].type_id, keywords: '' })
  const act = useAction()
  const askTemplate = useTemplatePicker(kind)

  const add = () =>
    act(async () => {
      const [entry, templates] = await Promise.all([kind.entry<ShopEntry | null>(), kind.templates<GoodsTemplate[]>()])
      if (entry.code !== 200) return entry
      if (owesDeposit(kind.line, entry.data ?? {})) return toast('您还未缴纳保证金，不能发布商品哦~')
      const template_id = await askTemplate(rowsOf(templates))
      if (template_id !== undefined) kind.openForm({ id: NEW, template_id })
    })

  return (
    <>
      <View style={styles.head}>
        <SearchBar removeShadow searchTo={(keywords) => change({ keywords })} />
        <TopTabList TopTabList={SORTS} activeIndex={filter.fields.order} handleClick={(order) => change({ order })} />
      </View>
      <OfferList
        kind={kind}
        filter={filter}
        add={add}
        openEvaluations={(id) => NavigationService.navigate('LCEvaluationManagement', { comeType: kind.comeType, id })}
      />
    </>
  )
}

const styles = StyleSheet.create({ head: { backgroundColor: color.white } })
