import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { RadioMark } from '@/components/forms/Radio'
import { ClassColumn } from '@/components/lists/ClassColumn'
import { PagedList } from '@/components/lists/PagedList'
import { GoodsSpec } from '@/components/purchase/purchase'
import { rowsOf } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { PickerScene } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { OwnGoodsRow, OwnGoodsSkeleton } from '../components/OwnGoodsRow'
import { NEW } from '../components/shopKinds'
import { askSpecifications, type ChosenSpecification } from './askSpecifications'
import { Subclasses } from './Subclasses'
import { useOwnGoods, type GoodsRecord, type Purpose } from './useOwnGoods'

interface Params extends Purpose {
  activity_id?: Id
  activity_type?: Id
  /** Several goods may be ticked, and go back together. */
  isMultiple?: boolean
  returnData?(chosen: (GoodsRecord | ChosenSpecification)[]): void
}

/** A seller chooses among the shop's own goods. */
export default function LocalECommerceSelectGoods(params: Params) {
  const { activity_id, activity_type, isMultiple, returnData, ...purpose } = params
  const scene = int(purpose.scene)
  const screen = useScreen()
  const act = useAction()
  const { list, firstId, ...classes } = useOwnGoods(purpose)

  const handBack: typeof returnData = (chosen) => {
    if (!screen.isOpen()) return // a second press
    returnData?.(chosen)
    screen.close()
  }
  const choose = (goods: GoodsRecord) => {
    const { goods_id } = goods
    if (scene === PickerScene.live) return handBack([goods])
    if (scene !== PickerScene.coupon && scene !== PickerScene.suit)
      return NavigationService.navigate('LocalECommerceChangeGoodInfo', {
        activity_type,
        activity_id,
        goods_id,
        id: NEW,
      })
    if (int(goods.goods_spec) !== GoodsSpec.several) return handBack([goods])
    act(async () => {
      const answer = await ShopClassifyApi.getChooseGoodsSpecInfo<ChosenSpecification[]>({ goods_id })
      if (answer.code !== 200) return answer
      const chosen = await askSpecifications(goods.goods_name, rowsOf(answer))
      if (chosen) handBack(chosen)
    })
  }

  /** By their class. Its id being a whole number, the smallest comes first. */
  const [ticked, setTicked] = useState<Record<number, GoodsRecord[]>>({})
  const ofClass = ticked[firstId] ?? []
  const isTicked = ({ goods_id }: GoodsRecord) => ofClass.some((one) => int(one.goods_id) === int(goods_id))
  const tick = (goods: GoodsRecord) => {
    const others = ofClass.filter((one) => int(one.goods_id) !== int(goods.goods_id))
    setTicked({ ...ticked, [firstId]: isTicked(goods) ? others : [...ofClass, goods] })
  }
  const finish = () => {
    const chosen = Object.values(ticked).flat()
    if (chosen.length) handBack(chosen)
    else toast('请选择添加的商品~')
  }

  return (
    <View style={CommonStyles.container}>
      <View style={styles.columns}>
        <ClassColumn {...classes.first} />
        <View style={styles.goods}>
          <Subclasses key={firstId} {...classes.second} />
          <PagedList
            {...list}
            skeleton={<OwnGoodsSkeleton />}
            renderList={({ item }) => (
              <Pressable
                role={isMultiple ? 'checkbox' : 'button'}
                aria-checked={isMultiple && isTicked(item)}
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                onPress={() => (isMultiple ? tick(item) : choose(item))}
              >
                {isMultiple && <RadioMark isChosen={isTicked(item)} />}
                <OwnGoodsRow goods={item} />
              </Pressable>
            )}
          />
        </View>
      </View>
      {isMultiple && (
        <View style={CommonStyles.btnStyle}>
          <GuardedButton title="确定" uploadTo={finish} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  goods: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(16), paddingHorizontal: SW(20) },
  pressed: { opacity: 0.6 },
})
