/*
 * Tells whether a user is a courier, and lets a courier take an errand that is open and not their
 * own. Taking changes the shared errand itself, so whoever comes second is refused by its state.
 */
import { DeliverApi } from '../../src/api/DeliverApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import { errands, isCourier } from '../records/errands'
import { byId } from '../region'

serveUser(DeliverApi.userIdentity, (_, user) => ({ user_identity: isCourier(user) ? 2 : 1 }))

serveUser(DeliverApi.orderGrabbing, ({ order_id }, user) => {
  if (!isCourier(user)) throw new Refusal(2000, '您还不是捎货员，不能接单')
  const errand = byId(errands(), order_id)
  if (errand.person_id === user.id) throw new Refusal(2000, '不能接自己发布的订单')
  if (errand.state !== 'open') throw new Refusal(2000, '手慢了，这单已经被接走')
  Object.assign(errand, { state: 'taken', courier_id: user.id })
  return new TopLevel({ msg: '抢单成功', data: null })
})
