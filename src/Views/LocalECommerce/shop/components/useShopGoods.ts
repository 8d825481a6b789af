import { answerOf } from '@/api/client/ApiClient'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import type { Goods } from '@/components/cards/GoodsCard'
import { rowsOf } from '@/hooks/rows'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { AppEvents } from '@/utils/AppEvents'
import { int, plus, type Id } from '@/utils/values'
import type { GoodsClass } from '../../components/GoodsClass'

const LIMIT = 10

type ShopGoods = Goods & { goods_spec?: Id }

export interface GoodsChoice {
  /** Without one, the shop's first class. */
  classId?: Id
  keywords?: string
  /** Another number begins the list anew. */
  presses: number
}

/** A shop's classes and the goods of the chosen one, whose counts follow the cart. Without a choice it rests. */
export function useShopGoods(shop_id: Id, choice?: GoodsChoice) {
  const classes = useRows(() => ShopClassifyApi.getShopLevel1<GoodsClass[]>({ shop_id }), [shop_id], { when: !!choice })
  const chosen = classes.data.find((one) => one.goods_classify_1_id === choice?.classId) ?? classes.data.at(0)

  const goods_classify_1_id = chosen?.goods_classify_1_id
  const load = (page: number, limit: number) =>
    ShopClassifyApi.getChooseAllGoodsList<ShopGoods[]>({
      page,
      limit,
      shop_id,
      goods_classify_1_id,
      goods_classify_2_id: '', // all of the class's subclasses
      keywords: choice?.keywords ?? '',
    })
  const goods = usePagedList(load, [shop_id, goods_classify_1_id, choice], {
    id: 'goods_id',
    limit: LIMIT,
    when: !!chosen,
  })

  /** Each specification has a cart line of its own. When "−" has emptied one, the next press needs another. */
  async function findCartLine(row: ShopGoods) {
    if (int(row.goods_spec) !== 2 || !int(row.cart_num)) return
    const answer = await answerOf(load(Math.floor(goods.groupList.indexOf(row) / LIMIT) + 1, LIMIT))
    row.cart_id = rowsOf(answer).find((one) => one.goods_id === row.goods_id)?.cart_id ?? row.cart_id
  }

  function change(goods_id: Id, changeOf: (row: Goods) => Partial<Goods>) {
    const row = goods.groupList.find((one) => String(one.goods_id) === String(goods_id))
    if (row) goods.patchRow(row, changeOf(row))
    return row
  }
  useAppEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR_COUNT, ({ goods_id, goods_num, cart_id }) =>
    change(goods_id, (row) => ({ cart_id, cart_num: plus(row.cart_num, int(goods_num)) })),
  )
  useAppEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR_UPDATAE, (lines) => {
    const row = lines.length === 1 && change(lines[0].goods_id, () => ({ cart_num: lines[0].goods_num }))
    if (row) void findCartLine(row) // the cart may have deleted the line that the card knows
  })

  return {
    classes: classes.data,
    chosen,
    findCartLine,
    list: {
      ...goods,
      // Until there is a class, the list shows that the classes load or have failed.
      ...(!chosen && { state: classes.state, dataFlag: classes.state === 'loading', retry: classes.reload }),
      _onRefresh() {
        classes.reload()
        goods.restart()
      },
    },
  }
}
