import { StyleSheet, View } from 'react-native'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { ClassColumn } from '@/components/lists/ClassColumn'
import { PagedList } from '@/components/lists/PagedList'
import { GoodsSpec } from '@/components/purchase/purchase'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, isSame, listOf, type Id } from '@/utils/values'
import { OwnGoodsRow, OwnGoodsSkeleton } from '../components/OwnGoodsRow'
import { NEW, serviceShop } from '../components/shopKinds'
import { askSpecifications, type ChosenSpecification } from './askSpecifications'
import { Subclasses } from './Subclasses'
import type { GoodsRecord } from './useOwnGoods'
import { useOwnServices } from './useOwnServices'

interface Specifications {
  spec_goods_info?: (Omit<ChosenSpecification, 'id' | 'goods_id'> & { service_id: Id })[]
}

interface Params {
  /** One of the `serviceShop`'s. */
  scene?: Id
  /** The activity for which a service is chosen. */
  activity_id?: Id
  activity_type?: Id
  /** Gets what was chosen for a coupon. */
  returnData?(chosen: (GoodsRecord | ChosenSpecification)[]): void
}

/** A provider chooses one of the shop's own services. */
export default function ReachHomeSelectService({ scene, activity_id, activity_type, returnData }: Params) {
  const { list, first, second, search } = useOwnServices(scene)
  const screen = useScreen()
  const act = useAction()

  const handBack: typeof returnData = (chosen) => {
    if (!screen.isOpen()) return // a second press
    returnData?.(chosen)
    screen.close()
  }
  const choose = (service: GoodsRecord) => {
    const { goods_id, goods_name, goods_spec } = service
    if (isSame(scene, serviceShop.scenes.activity))
      return NavigationService.navigate('ReachChangeGoodInfo', { activity_type, activity_id, goods_id, id: NEW })
    if (int(goods_spec) !== GoodsSpec.several) return handBack([service])
    act(async () => {
      const answer = await FamilyClassifyApi.getGoodDetailSpecInfo<Specifications>({ service_id: goods_id })
      if (answer.code !== 200) return answer
      const all = listOf(answer.data.spec_goods_info)
      const chosen = await askSpecifications(
        goods_name,
        all.map((one) => ({ ...one, id: one.goods_spec_id, goods_id: one.service_id })),
      )
      if (chosen) handBack(chosen)
    })
  }

  return (
    <View style={CommonStyles.container}>
      <SearchBar removeShadow searchTo={search} />
      <View style={styles.columns}>
        <ClassColumn {...first} />
        <View style={styles.services}>
          <Subclasses key={first.chosen?.first_category_id} {...second} />
          <PagedList
            {...list}
            skeleton={<OwnGoodsSkeleton />}
            renderList={({ item }) => (
              <Pressable
                role="button"
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                onPress={() => choose(item)}
              >
                <OwnGoodsRow goods={item} />
              </Pressable>
            )}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  services: { flex: 1 },
  row: { paddingHorizontal: SW(20) },
  pressed: { opacity: 0.6 },
})
