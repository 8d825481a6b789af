// The keys and values by which a shop tells its goods or services apart.
import { FamilyShopManageApi as Services } from '@/api/FamilyShopManageApi'
import { ShopManageApi as Goods } from '@/api/ShopManageApi'
import { needed, said, serveUser } from '../answers'
import { lines, workplaceOf } from '../records/offers'
import { keyOf, newKey, newValue, removeKey, removeValue } from '../records/specifications'
import { byId } from '../region'
import type { User } from '../region/users'

/**
 * Serves the adding, renaming and removing of specification keys and values, once for goods and
 * once for services. Each pair joins a line of offers to its six operations, and the loop below
 * registers the same six handlers for each. The shop is found through the user's workplace in that
 * line, so keys and values are sought in that shop only, whatever ids are sent.
 */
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
  // line is a fresh constant in each round, so the handlers of goods and services each keep their
  // own.
  const shopIdOf = (user: User) => workplaceOf(line, user).id

  serveUser(calls.addKey, ({ key_name }, user) => ({
    spec_key_id: newKey(shopIdOf(user), needed(key_name, '请输入规格名')).id,
  }))
  serveUser(calls.editKey, ({ id, key_name }, user) => {
    // If needed() throws, the assignment does not happen and the old name stays.
    keyOf(shopIdOf(user), id).name = needed(key_name, '请输入规格名')
    return said('修改成功')
  })
  serveUser(calls.delKey, ({ id }, user) => {
    removeKey(shopIdOf(user), id)
    return said('删除成功')
  })
  serveUser(calls.addValue, ({ spec_key_id, value_name }, user) => ({
    spec_value_id: newValue(keyOf(shopIdOf(user), spec_key_id), needed(value_name, '请输入规格值')).id,
  }))
  serveUser(calls.editValue, ({ spec_key_id, id, value_name }, user) => {
    // The value is sought within the named key, so the two ids must belong together; removing a
    // value takes its id alone.
    byId(keyOf(shopIdOf(user), spec_key_id).values, id).name = needed(value_name, '请输入规格值')
    return said('修改成功')
  })
  serveUser(calls.delValue, ({ id }, user) => {
    removeValue(shopIdOf(user), id)
    return said('删除成功')
  })
}
