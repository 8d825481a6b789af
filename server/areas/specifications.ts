// The keys and values by which a shop tells its goods or services apart.
import { FamilyShopManageApi as Services } from '../../src/api/FamilyShopManageApi'
import { ShopManageApi as Goods } from '../../src/api/ShopManageApi'
import { needed, Refusal, said, serveUser } from '../answers'
import { lines, offersOf, workplaceOf } from '../records/offers'
import { keyOf, keyWith, newKey, newValue, removeKey } from '../records/specifications'
import type { User } from '../region/users'

const pairs = [
  {
    line: lines.goods,
    addKey: Goods.addGoodsSpecKey,
    editKey: Goods.editGoodsSpecKey,
    delKey: Goods.delGoodsSpecKey,
    addValue: Goods.addGoodsSpecValue,
    editValue: Goods.editGoodsSpecValue,
    delValue: Goods.delGoodsSpecValue,
  },
  {
    line: lines.services,
    addKey: Services.addFamilyGoodsSpecKey,
    editKey: Services.editFamilyGoodsSpecKey,
    delKey: Services.delFamilyGoodsSpecKey,
    addValue: Services.addFamilyGoodsSpecValue,
    editValue: Services.editFamilyGoodsSpecValue,
    delValue: Services.delFamilyGoodsSpecValue,
  },
]

for (const { line, ...calls } of pairs) {
  const shopIdOf = (user: User) => workplaceOf(line, user).id
  const valueOf = (user: User, id: string) => {
    const key = keyWith(shopIdOf(user), id)
    const at = key?.values.findIndex((value) => String(value.id) === id) ?? -1
    if (!key || at < 0) throw new Refusal(2000, '该规格值不存在或已删除')
    return { key, at }
  }

  serveUser(calls.addKey, ({ key_name }, user) => ({
    spec_key_id: newKey(shopIdOf(user), needed(key_name, '请输入规格名')).id,
  }))
  serveUser(calls.editKey, ({ id, key_name }, user) => {
    keyOf(shopIdOf(user), id).name = needed(key_name, '请输入规格名')
    return said('修改成功')
  })
  serveUser(calls.delKey, ({ id }, user) => {
    const key = keyOf(shopIdOf(user), id)
    const used = offersOf(line, user).flatMap(({ specifications = [] }) => specifications.flatMap((one) => one.values))
    // A form that was left may have added others.
    if (key.values.some((value) => used.includes(value.id))) throw new Refusal(2000, '请先删除该规格项下的所有规格值')
    removeKey(key)
    return said('删除成功')
  })
  serveUser(calls.addValue, ({ spec_key_id, value_name }, user) => ({
    spec_value_id: newValue(keyOf(shopIdOf(user), spec_key_id), needed(value_name, '请输入规格值')).id,
  }))
  serveUser(calls.editValue, ({ id, value_name }, user) => {
    const { key, at } = valueOf(user, id)
    key.values[at].name = needed(value_name, '请输入规格值')
    return said('修改成功')
  })
  serveUser(calls.delValue, ({ id }, user) => {
    const { key, at } = valueOf(user, id)
    key.values.splice(at, 1)
    return said('删除成功')
  })
}
