import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { quietly } from '../../../api/client/ApiClient'
import { ShopClassifyApi } from '../../../api/ShopClassifyApi'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { PictureButton } from '../../../components/buttons/PictureButton'
import { RadioMark } from '../../../components/forms/Radio'
import { ClassColumn, type GoodsClass } from '../../../components/lists/ClassColumn'
import { PagedList } from '../../../components/lists/PagedList'
import { useAction } from '../../../hooks/useAction'
import { useLoad, useRows, type LoadState } from '../../../hooks/useLoad'
import { usePagedList } from '../../../hooks/usePagedList'
import { useScreen } from '../../../hooks/useScreen'
import { toast } from '../../../platform/overlays'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, CommonStyles, look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { ShopEntry } from '../../../utils/shopEntry'
import { int, isSame, listOf, type Id } from '../../../utils/values'
import { GoodsSpec } from '../codes'
import { NEW } from '../components/shopKinds'
import { OwnGoodsRow, OwnGoodsSkeleton, type OwnGoods } from '../components/OwnGoodsRow'
import { askSpecifications, type ChosenSpecification } from './askSpecifications'

/** What the goods are for. */
const Scene = { coupon: 1, suit: 2, live: 4 } as const

type GoodsRecord = OwnGoods & { goods_id: Id; goods_spec: Id }
type Subclass = { goods_classify_2_id: Id; classify_name: string }
type Named = Pick<GoodsClass & Subclass, 'goods_classify_1_id' | 'goods_classify_2_id'>

interface Params {
  /** A `Scene`; any other leads on to what the goods cost in the activity. */
  scene?: Id
  activity_id?: Id
  activity_type?: Id
  /** Of the suit: only goods that go its way are on offer. */
  goods_type?: Id
  deliver_plan?: Id
  verify_goods_type?: Id
  /** Several goods may be ticked, and go back together. */
  isMultiple?: boolean
  returnData?(chosen: (GoodsRecord | ChosenSpecification)[]): void
}

/** A seller chooses among the shop's own goods. */
export default function LocalECommerceSelectGoods({ isMultiple, returnData, ...purpose }: Params) {
  const { scene, activity_id, activity_type, ...way } = purpose
  const screen = useScreen()
  const act = useAction()
  const { list, firstId, ...classes } = useOwnGoods({ scene, ...way })

  const handBack: typeof returnData = (chosen) => {
    if (!screen.isOpen()) return // a second press
    returnData?.(chosen)
    screen.close()
  }
  const choose = (goods: GoodsRecord) => {
    const { goods_id } = goods
    if (int(scene) === Scene.live) return handBack([goods])
    if (int(scene) !== Scene.coupon && int(scene) !== Scene.suit)
      return NavigationService.navigate('LocalECommerceChangeGoodInfo', {
        ...{ activity_type, activity_id, goods_id },
        id: NEW,
      })
    if (int(goods.goods_spec) !== GoodsSpec.several) return handBack([goods])
    act(async () => {
      const answer = await ShopClassifyApi.getChooseGoodsSpecInfo<ChosenSpecification[]>({ goods_id })
      if (answer.code !== 200) return answer
      const chosen = await askSpecifications(goods.goods_name, listOf(answer.list))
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

/** The shop's goods that fit a purpose, by two levels of classes. It begins with those that the server names. */
function useOwnGoods(purpose: Omit<Params, 'isMultiple' | 'returnData'>) {
  const shop = useLoad(() => ShopClassifyApi.shopExamineStatusInfo<ShopEntry>(), [])
  const start = useLoad(() => quietly(() => ShopClassifyApi.getShopHasClassifyInfo<Named>(purpose)), [purpose])
  const { shop_id } = shop.data
  const firsts = useRows(() => ShopClassifyApi.getGoodsFirstClassifyList<GoodsClass[]>({ shop_id }), [shop_id], {
    when: !!shop_id,
  })
  const classes = start.state === 'loading' ? [] : firsts.data

  const [chosen, setChosen] = useState<{ first: number; second: number }>()
  const named = { first: int(start.data.goods_classify_1_id), second: int(start.data.goods_classify_2_id) }
  const { first, second } = chosen ?? named
  const firstId = first || int(classes.at(0)?.goods_classify_1_id)
  const seconds = useRows(
    () => ShopClassifyApi.getGoodsSecondClassifyList<Subclass[]>({ goods_classify_1_id: firstId }),
    [firstId],
    { when: firstId > 0 },
  )
  const subclass = second ? seconds.data.find((one) => isSame(one.goods_classify_2_id, second)) : seconds.data.at(0)
  // Without one, the goods are those of the whole class.
  const secondId = seconds.state === 'ready' ? int(subclass?.goods_classify_2_id) : second

  const goods = usePagedList(
    (page, limit) =>
      ShopClassifyApi.getChooseGoodsList<GoodsRecord[]>({
        ...{ page, limit, goods_classify_1_id: firstId, goods_classify_2_id: secondId || '', keywords: '' },
        ...purpose,
      }),
    [purpose, firstId, secondId],
    // Those of the named class come along with the names of all.
    { id: 'goods_id', when: seconds.state === 'ready' || (!chosen && second > 0) },
  )

  const steps = [shop, firsts, seconds]
  const missing = steps.find(({ state }) => state === 'failed') ?? [start, ...steps].find(isLoading)
  const told = { state: missing?.state ?? 'ready', refusal: missing?.refusal, retry: missing?.reload } as const
  return {
    firstId,
    first: {
      classes,
      chosen: classes.find((one) => isSame(one.goods_classify_1_id, firstId)),
      onChoose: (id: Id) => setChosen({ first: int(id), second: secondId || second }),
    },
    second: {
      subclasses: classes.length ? seconds.data : [],
      isLoading: told.state === 'loading',
      chosen: subclass,
      onChoose: (id: Id) => setChosen({ first: firstId, second: int(id) }),
    },
    // Until there are classes, or without any, the list tells how they fare.
    list: missing || !classes.length ? { ...goods, ...told, groupList: [], dataFlag: told.state === 'loading' } : goods,
  }
}

const isLoading = ({ state }: { state: LoadState }) => state === 'loading'

interface SubclassesProps {
  subclasses: Subclass[]
  isLoading: boolean
  chosen?: Subclass
  onChoose(id: Id): void
}

/** One line of them shows, that of the chosen one, until they are opened. */
function Subclasses({ subclasses, isLoading, chosen, onChoose }: SubclassesProps) {
  const [isOpen, setOpen] = useState(false)
  /** Where each stands. */
  const [tops, setTops] = useState<Record<Id, number>>({})
  if (!subclasses.length && !isLoading) return null
  const line = tops[chosen?.goods_classify_2_id ?? ''] ?? 0
  return (
    <View style={styles.subclasses}>
      <ScrollView key={String(isOpen)} scrollEnabled={isOpen} style={isOpen ? styles.open : styles.oneLine}>
        <View role="tablist" style={[styles.chips, !isOpen && { marginTop: -line }]}>
          {subclasses.map((one) => (
            <Pressable
              key={one.goods_classify_2_id}
              role="tab"
              aria-selected={one === chosen}
              style={[styles.chip, one === chosen && styles.chosen]}
              onPress={() => onChoose(one.goods_classify_2_id)}
              onLayout={({ nativeEvent }) =>
                setTops((before) => ({ ...before, [one.goods_classify_2_id]: nativeEvent.layout.y }))
              }
            >
              <Text numberOfLines={1} style={[look.hint, one === chosen && styles.chosenName]}>
                {one.classify_name}
              </Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
      {Object.values(tops).some((top) => top > 0) && (
        <PictureButton
          label={isOpen ? '收起' : '展开'}
          picture="/moxBenefits/pullDown.png"
          width={20}
          height={15}
          style={[styles.arrow, isOpen && styles.up]}
          onPress={() => setOpen(!isOpen)}
        />
      )}
    </View>
  )
}

const CHIP = 50

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  goods: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(16), paddingHorizontal: SW(20) },
  pressed: { opacity: 0.6 },
  subclasses: { paddingLeft: SW(20), paddingRight: SW(70), paddingVertical: SH(16) },
  oneLine: { height: SH(CHIP) },
  open: { maxHeight: SH(560) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(14), rowGap: SH(16) },
  chip: {
    justifyContent: 'center',
    height: SH(CHIP),
    paddingHorizontal: SW(22),
    borderWidth: 1,
    borderRadius: SH(CHIP / 2),
    borderColor: color.btnBorderColor,
  },
  chosen: { borderColor: color.themeColor, backgroundColor: color.themeColor },
  chosenName: { fontWeight: '700', color: color.white },
  arrow: { position: 'absolute', top: SH(16), right: 0, width: SW(70), height: SH(CHIP) },
  up: { transform: [{ rotate: '180deg' }] },
})
