// What people put up second-hand, the fee for it, its review, and how it is taken down.
import { SecondHandApi } from '@/api/SecondHandApi'
import { Shelf } from '@/utils/numberings'
import { checkPhone } from '@/utils/validators'
import { needed, Refusal, said, serve, serveUser } from '../answers'
import { now, schedule } from '../clock'
import { control } from '../controls'
import { yuanText } from '../money'
import { note } from '../notes'
import { notify, unlink } from '../state/notices'
import { charge, isPaid, payBack } from '../state/payments'
import { areaById, areaText, positionOf } from '../records/addresses'
import { nameOf } from '../records/choices'
import { numberOf, textOf, type Form } from '../records/forms'
import { DELETED } from '../records/lists'
import { ownSecondhand, POSTING_FEE, secondhand, secondhandOnOffer, type SecondhandPost } from '../records/secondhand'
import { buyYears, carLabels, goodsLabels, kilometres, licenceYears } from '../records/secondhandChoices'
import { lightVehicles, series } from '../records/vehicles'
import { atNow, byId, idsAfter } from '../region'
import { ANY, offer } from './serveChoices'

serve(SecondHandApi.buyYearSelectList, () => offer(buyYears, 'buy_year_id', 'label_name'))
serve(SecondHandApi.licenseTimeSelectList, () => offer(licenceYears, 'car_license_time_id', 'label_name'))
serve(SecondHandApi.kilometerNumSelectList, () => offer(kilometres, 'car_kilometer_num_id', 'label_name'))

/**
 * Splitting '' gives [''], one empty part. Dropping it makes an empty field count as 0 parts, on
 * which the checks for labels and pictures rest.
 */
const partsOf = (list = '') => list.split(',').filter(Boolean)

/**
 * Gives two parts: `vehicle`, which stands on the post itself, and `car`, the facts that are kept
 * with what was sent. Cars have mileage, licence and emissions, the lighter vehicles just the year
 * they were bought.
 */
function vehicleIn(form: Form) {
  const { car_type, car_classify, car_color: color = '' } = form
  if (car_type === '1') {
    // The id arrives as text, so both sides are compared as text. A model that is not in the list
    // ends up with the name of `ANY`.
    const model = series.find(({ id }) => String(id) === car_classify)?.classify_name
    const facts = {
      car_kilometer_num: nameOf(kilometres, form.car_kilometer_num_id),
      car_license_time: nameOf(licenceYears, form.car_license_time_id),
      car_emissions: textOf(form, 'car_emissions', '排放量'),
    }
    return { vehicle: { motor: true, model: model ?? ANY.name, color }, car: facts }
  }
  const model = lightVehicles.find(({ classify_id }) => String(classify_id) === car_classify)?.label_name ?? ANY.name
  return { vehicle: { motor: false, model, color }, car: { buy_year: nameOf(buyYears, form.buy_year_id) } }
}

/**
 * Turns the form into the fields of a post and changes nothing, so a refusal halfway leaves no
 * trace. The checks run in the order of the lines, and the user gets the message of the first that
 * fails. A wanted post needs neither labels nor pictures.
 */
function postIn(form: Form) {
  const isWanted = form.publish_type === '2'
  const isVehicle = form.goods_type === '2'
  const title = textOf(form, 'goods_name', '产品名称')
  // Goods have no vehicle; the empty object leaves both names undefined.
  const { vehicle, car } = isVehicle ? vehicleIn(form) : {}
  // A price open to discussion is left undefined, not 0, so it is not mistaken for a gift and the
  // sorting can put it last.
  const price = form.is_meet_discuss === '1' ? undefined : numberOf(form, 'goods_price', '价格')
  const offered = isVehicle ? carLabels(form.car_type) : goodsLabels
  // An id that is not among the labels offered for this kind vanishes, since `[]` adds nothing. If
  // none is left, the check below refuses the post.
  const labels = partsOf(form.label_id).flatMap((id) => nameOf(offered, id) ?? [])
  const pictures = partsOf(form.goods_pic)
  if (!isWanted) needed(labels.length, '请选择标签')
  // A number that fails the check gives false, and `needed` refuses. Otherwise the number itself
  // comes through.
  const phone = needed(checkPhone(form.phone ?? '') && form.phone, '请填写正确的联系电话')
  const text = textOf(form, 'goods_desc', '文字描述')
  if (!isWanted) needed(pictures.length, '请上传图片')
  const where = { area: areaById(form), detail: form.address ?? '' }
  const { goods_video, video_pic = '' } = form
  return {
    kind: isWanted ? 'want' : 'sell',
    title,
    text,
    price,
    labels,
    vehicle,
    handover: '',
    sent: {
      pictures,
      phone,
      car,
      video: goods_video ? { goods_video, video_pic } : undefined,
      place: positionOf(where),
      address: areaText(where) + where.detail,
    },
  }
}

/**
 * In milliseconds: 30 × 60,000 = 1,800,000.
 */
const PAYING_TIME = 30 * 60_000
note('second-hand', 'New posts', "cost the buyer a fee, to be paid within half an hour; everybody's first is free")
/**
 * Charging, asking whether it is paid and paying back must all use this key, or they would not
 * meet the same payment.
 */
const keyOf = ({ id }: SecondhandPost) => `second-hand post ${id}`

// The first post is free.
serveUser(SecondHandApi.addPublishHandGoods, (form, user) => {
  // Has to be asked before the new post is added, which would otherwise count itself. Deletion
  // here just sets a state, so a user who deletes the first post does not get another one free.
  const isFree = !secondhand.some(({ person_id }) => person_id === user.id)
  const post: SecondhandPost = {
    ...postIn(form),
    id: idsAfter(secondhand)(),
    person_id: user.id,
    at: atNow(),
    views: 0,
    state: isFree ? 'waiting' : 'unpaid',
  }
  secondhand.unshift(post) // of those from the same minute the last one comes first
  schedule(now() + PAYING_TIME, () => {
    // A payment may be made while its notice has yet to arrive, and the post then still says
    // 'unpaid'. Asking `isPaid` too keeps such a post from expiring.
    if (post.state === 'unpaid' && !isPaid(keyOf(post))) post.state = 'expired'
  })
  // For the app 1 means there is a fee to pay and 2 that there is none.
  return { goods_id: post.id, is_pay: isFree ? 2 : 1, pay_money: isFree ? '0.00' : yuanText(POSTING_FEE) }
})

serveUser(SecondHandApi.buyPublishNum, ({ goods_id, pay_type }, user) => {
  /** It may expire or be deleted while its payment is open. */
  const payable = () => {
    // Looked up anew on each call, so it sees the state at that moment and not when the payment
    // was opened.
    const post = byId(ownSecondhand(user), goods_id)
    if (post.state === 'expired') throw new Refusal(2000, '超时未支付，请重新发布')
    return post
  }
  // Run once here, before anything is charged, and handed on below as `onPaid` to run again.
  const post = payable()
  return charge(pay_type, {
    key: keyOf(post),
    title: '发布二手信息',
    cents: post.state === 'unpaid' ? POSTING_FEE : 0,
    onPaid: payable,
    // The post becomes 'waiting' here, when the notice comes, and not at the payment. The
    // condition keeps a post that was withdrawn or deleted in between from going back into review.
    onNotice() {
      if (post.state === 'unpaid') post.state = 'waiting'
    },
  })
})

/** Whoever withdraws a post in its review gets the fee back. Once it is approved, nobody does. */
const isInReview = (post: SecondhandPost) =>
  post.state === 'waiting' || (post.state === 'unpaid' && isPaid(keyOf(post)))

// `isInReview` depends on the state, so it is asked before the state changes. `payBack` gives the
// words about the refund, which are added to the answer.
serveUser(SecondHandApi.cancelPublishPay, ({ goods_id }, user) => {
  const post = byId(ownSecondhand(user), goods_id)
  needed(isInReview(post), '该信息不在审核中，无法取消')
  post.state = 'withdrawn'
  return said(`取消成功${payBack(keyOf(post))}`)
})

const VERDICTS = {
  approved: { state: undefined, title: '您的二手信息已通过审核', text: '现在大家都能看到它了。' },
  refused: { state: 'refused', title: '您的二手信息未通过审核', text: '图片与描述不符' },
  takenDown: { state: 'takenDown', title: '您的二手信息已被下架', text: '被举报后经核实下架，您可以申诉。' },
}

/**
 * Sets the state, then tells the owner. Approval clears the state, which is what puts a post on
 * offer, and also wipes the reason of an earlier refusal. A refusal returns the fee, a take-down
 * does not.
 */
function judge(post: SecondhandPost, answer: keyof typeof VERDICTS, reason?: string) {
  const { state, title, text } = VERDICTS[answer]
  const isRefused = answer === 'refused'
  // `||` and not `??`, because the control sends '' when no reason is filled in, and the standard
  // text should then stand.
  Object.assign(post, { state, reason: isRefused ? reason || text : undefined })
  notify({
    module: 'secondHand',
    person_id: post.person_id,
    title,
    text: `“${post.title}”：${reason || text}${isRefused ? payBack(keyOf(post)) : ''}`,
    to: { own_secondhand_id: post.id },
  })
}

// One operation for two things: with the status `off` it takes a single post off the shelf, with
// any other it deletes one or several.
serveUser(SecondHandApi.delMyPublish, ({ id, status }, user) => {
  if (Number(status) === Shelf.off) {
    const isOwn = ({ person_id }: SecondhandPost) => person_id === user.id
    const posts = secondhandOnOffer()
    // An administrator can pick from all posts on offer, others from their own among them. A post
    // that is not on offer cannot be taken down.
    const post = byId(user.role === 'administrator' ? posts : posts.filter(isOwn), id)
    // Administrators' own posts go off like anybody's, without a notice. Someone else's is judged,
    // so its owner is told.
    if (isOwn(post)) post.state = 'off'
    else judge(post, 'takenDown')
    return said('下架成功')
  }
  // The ids come joined by commas. All are looked up before anything changes, so one that fails
  // leaves the others untouched.
  const posts = id.split(',').map((one) => byId(ownSecondhand(user), one))
  // Has to come before the loop below: once a post is marked deleted, `isInReview` is false and
  // the fee would be kept.
  const fees = posts.map((post) => (isInReview(post) ? payBack(keyOf(post)) : ''))
  for (const post of posts) {
    post.state = DELETED
    // The notices that lead to this post lose their link, as its page is gone.
    unlink(user, { own_secondhand_id: post.id })
  }
  return said(`删除成功${fees.join('')}`)
})

control<{ id?: number | ''; answer?: keyof typeof VERDICTS; reason?: string }>('reviewSecondhand', {
  group: 'second-hand',
  title: 'Review second-hand posts, or take one down after a report',
  hint: 'Without an id, all that wait. What waits for its fee is not reviewed.',
  fields: { id: '', answer: ['approved', 'refused', 'takenDown'], reason: '' },
  run({ id, answer = 'approved', reason }) {
    // A post on offer has no state, so undefined picks what can be taken down.
    const from = answer === 'takenDown' ? undefined : 'waiting'
    const posts = secondhand.filter((post) => post.state === from)
    // Without this, a take-down with no id would go through each post on offer.
    if (!id && !from) throw new Refusal(400, 'Which post is to be taken down?')
    // An id is looked up among the posts in the fitting state, so one that is still unpaid or
    // already judged cannot be approved or refused.
    for (const post of id ? [byId(posts, id)] : posts) judge(post, answer, reason)
  },
})
