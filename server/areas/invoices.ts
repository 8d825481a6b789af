// What companies have bought, and the invoices that they ask for.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { CompanyLine, PayType, Review } from '@/utils/numberings'
import { checkPhone } from '@/utils/validators'
import { needed, pageOf, Refusal, said, serveUser } from '../answers'
import { now } from '../clock'
import { companyOrders, companyOrdersOf, type CompanyOrder, type Line } from '../state/companyOrders'
import { control } from '../controls'
import { yuanText } from '../money'
import { byId, idsAfter, region, timeOf, timeText } from '../region'
import type { User } from '../region/users'

/**
 * One row per line of business. The loop further down binds the same five handlers to each, so a
 * rule changed there holds for jobs and houses alike.
 */
const OPERATIONS = [
  {
    line: CompanyLine.jobs,
    orders: RecruitmentApi.orderList,
    ask: RecruitmentApi.addFirmInvoice,
    invoices: RecruitmentApi.invoiceManageList,
    invoice: RecruitmentApi.invoiceDetailInfo,
    send: RecruitmentApi.sendEmail,
  },
  {
    line: CompanyLine.houses,
    orders: HouseAgencyApi.orderListHouse,
    ask: HouseAgencyApi.addInvoice,
    invoices: HouseAgencyApi.invoiceList,
    invoice: HouseAgencyApi.invoiceDetailInfoHouse,
    send: HouseAgencyApi.sendEmailHouse,
  },
]

// Orders

const ORDER_KINDS: Record<string, CompanyOrder['kind']> = { 2: 'levels', 3: 'packages' }

/**
 * A way of paying that has no entry leaves `pay_title` undefined.
 */
const PAID_BY = new Map<number, string>([
  [PayType.wechat, '微信支付'],
  [PayType.alipay, '支付宝支付'],
  [PayType.balance, '余额支付'],
])

/**
 * Strips the time to its digits and appends the id, which keeps apart orders paid at the same
 * moment. A time shown as 2030-01-02 03:04:05 with id 12 would give 2030010203040512.
 */
const orderNumber = ({ id, at }: CompanyOrder) => timeText(at).replace(/\D/g, '') + id

const orderRecord = (order: CompanyOrder) => ({
  id: order.id,
  title: order.offer.name,
  pay_status: '已支付',
  list: order.offer.rights.map(([buy_title, total_num]) => ({ buy_title, total_num })),
  order_sn: orderNumber(order),
  order_amount: yuanText(order.cents),
  pay_time: timeText(order.at),
  pay_title: PAID_BY.get(order.pay_type),
})

// Invoices

interface Invoice {
  /**
   * Ready invoices use 4000 plus the order's id and requested ones continue after 11,000, so the
   * two stay apart only while the ids of orders with ready invoices do not exceed 7000.
   */
  id: number
  /**
   * The order itself and not a copy: ownership and the check for a second invoice both compare by
   * identity.
   */
  order: CompanyOrder
  /** In milliseconds. */
  at: number
  /** A `Review`. */
  review: number
  /** As it was sent. */
  form: Record<string, string>
}

/**
 * Everything varies with `place`, so the same orders give the same invoices each time. Place 5,
 * for example, gets a firm's title (5 % 4 is 1), invoice type 2 (odd), content 2 (5 % 5 is 0) and
 * review 1 + 2 = 3. Each is dated an hour after its order.
 */
function readyInvoice(order: CompanyOrder, place: number): Invoice {
  const { name, contact_id } = byId(region.companies, order.company_id)
  const person = byId(region.people, contact_id)
  const isPersonal = place % 4 === 3
  return {
    id: 4000 + order.id,
    order,
    at: order.at + 3600_000,
    review: 1 + (place % 3),
    form: {
      title_type: isPersonal ? '1' : '2',
      invoice_type: place % 2 ? '2' : '1',
      invoice_content: place % 5 ? '1' : '2',
      invoice_title: isPersonal ? person.name : name,
      taxpayer_num: isPersonal ? '' : `91330100MA2${order.company_id}X7K9`,
      taker_name: person.name,
      taker_email: `caiwu${order.company_id}@ovani.example`,
    },
  }
}

/** For every order that the town begins with, but the latest of each line. */
function readyInvoices() {
  const ordersFor = (line: Line) => companyOrders().filter((order) => order.line === line && order.at < timeOf('now'))
  // Dropping the first entry drops the latest order, given that orders come newest first. Places
  // are counted after that, so the second order has place 0.
  return Object.values(CompanyLine).flatMap((line) => ordersFor(line).slice(1).map(readyInvoice))
}

/**
 * Filled on the first call and then kept. New requests are added to this same array and reviews
 * change its objects, so building it again would lose both.
 */
let known: Invoice[] | undefined
/** The newest first. */
const allInvoices = () => (known ??= readyInvoices())
const nextId = idsAfter([{ id: 11_000 }])

/**
 * An invoice belongs to whoever owns its order. Reading and sending go through here, so another
 * company's id is not found.
 */
function invoicesOf(user: User, line: Line) {
  const orders = companyOrdersOf(user, line)
  return allInvoices().filter(({ order }) => orders.includes(order))
}

const invoiceRecord = ({ id, order, at, review, form }: Invoice) => ({
  invoice_id: id,
  order_sn: orderNumber(order),
  examine_status: review,
  create_time: timeText(at),
  ...form,
})

/**
 * Asks for text, an @ and a domain with a dot, so 'caiwu@' fails. Spaces around the address pass,
 * but none inside it.
 */
const EMAIL = /^\s*[^\s@]+@[^\s@]+\.[^\s@]+\s*$/

for (const { line, orders, ask, invoices, invoice, send } of OPERATIONS) {
  serveUser(orders, ({ page, limit, type }, user) => {
    // A type without an entry, such as '1', gives undefined, and the filter then lets orders of
    // every kind through.
    const kind = ORDER_KINDS[type]
    const wanted = companyOrdersOf(user, line).filter((order) => !kind || order.kind === kind)
    return pageOf(wanted.map(orderRecord), page, limit)
  })

  serveUser(ask, ({ order_id, ...form }, user) => {
    const order = byId(companyOrdersOf(user, line), order_id)
    if (!order.cents) throw new Refusal(2000, '免费订单不能开具发票')
    // Only a refused invoice makes way for a new request; one that waits or is approved blocks it.
    if (allInvoices().some((one) => one.order === order && one.review !== Review.refused))
      throw new Refusal(2000, '该订单已申请过发票，请在“发票管理”中查看')

    const isFirms = form.title_type === '2'
    const isSpecial = form.invoice_type === '2'
    if (!isFirms) needed(form.invoice_title, '请填写发票抬头')
    // The two conditions overlap on purpose of the rule: a firm's title or invoice type 2 alone is
    // enough to require the name and tax number.
    if (isFirms || isSpecial) {
      needed(form.firm_name, '请填写单位名称')
      needed(form.taxpayer_num, '请填写纳税人识别号')
    }
    if (isSpecial) {
      needed(form.register_address, '请填写注册地址')
      needed(form.register_phone, '请填写注册电话')
      needed(form.bank_name, '请填写开户银行')
      needed(form.bank_account, '请填写银行账户')
    }
    needed(form.taker_name, '请填写收票人姓名')
    // `needed` refuses any falsy value, so it serves for the result of a check as well as for a
    // field that was left empty.
    needed(checkPhone(form.taker_phone), '请填写正确的收票人手机号')
    needed(EMAIL.test(form.taker_email), '请填写正确的收票人邮箱')

    // For a firm, its name replaces whatever title was typed, so lists can show `invoice_title`
    // without asking which sort it is.
    const invoice_title = isFirms ? form.firm_name : form.invoice_title
    const asked = { order, at: now(), review: Review.waiting, form: { ...form, invoice_title } }
    // Added in front to keep the newest first. It comes after all the checks, so a refused form
    // neither uses up an id nor leaves a trace.
    allInvoices().unshift({ id: nextId(), ...asked })
  })

  serveUser(invoices, ({ page, limit }, user) => pageOf(invoicesOf(user, line).map(invoiceRecord), page, limit))

  serveUser(invoice, ({ invoice_id }, user) => invoiceRecord(byId(invoicesOf(user, line), invoice_id)))

  serveUser(send, ({ id }, user) => {
    const { review } = byId(invoicesOf(user, line), id)
    // Split from the next check only for the message: a refused invoice has to be asked for again,
    // whereas one still waiting just needs time.
    if (review === Review.refused) throw new Refusal(2000, '发票审核未通过，请重新申请')
    if (review !== Review.approved) throw new Refusal(2000, '发票审核通过后才能发送')
    return said('发票已发送至邮箱')
  })
}

control<{ id?: number; answer: 'approved' | 'refused' }>('reviewInvoice', {
  group: 'jobs',
  title: "Review a company's invoice",
  hint: 'Without an id, all that wait. The employer and the agency can ask for one for their latest order.',
  fields: { id: 0, answer: ['approved', 'refused'] },
  run({ id, answer }) {
    const waiting = allInvoices().filter(({ review }) => review === Review.waiting)
    // An id of 0, the field's preset, is falsy and so means all that wait. Looking up a given id
    // among the waiting ones keeps an invoice already decided from being decided again. `answer`
    // is used as the name of a member of `Review`.
    for (const invoice of id ? [byId(waiting, id)] : waiting) invoice.review = Review[answer]
  },
})
