import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { confirmDeletion } from '@/components/dialogs/confirm'
import { holdsBackNewMember } from '@/components/payment/membership'
import { payBy } from '@/components/payment/payBy'
import { forgetPaid, paidBy, type Due } from '@/components/payment/paidOrders'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useAction, type Deed } from '@/hooks/useAction'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import { ModuleType, PayType } from '@/utils/numberings'
import { int, isSum, type Id } from '@/utils/values'
import { refreshFee, shelfFee, type Terms } from '../components/sales'

export interface OwnJob {
  job_id: Id
}

/** Something that costs money once the free ones are used up. */
interface Offer {
  ask(): Promise<Answer<Terms | null>>
  /** Gets it while some are free. */
  free?(job_id: Id): Promise<Answer>
  /** `isFree`: its price is 0, and it is settled without the sheet. */
  order(job_id: Id, pay_type: number, isFree: boolean): Promise<Answer>
  asksForNothing?: boolean
}

/** The calls of a list. */
export interface JobCalls {
  move(fields: { job_id: Id; status: number }): Promise<Answer>
  /** Asked before one is deleted. */
  question: string
  shelf: Omit<Offer, 'free'>
  refresh: Offer
}

const DOWN = 2
const UP = 1
const DELETED = -1

/**
 * Whether it was paid for here and the server has yet to hear of it. Call it for jobs on the shelf, too: that makes the
 * phone forget the payment.
 */
export const isPutUp = (job: OwnJob, isOnShelf: boolean) => !!paidBy(shelfFee(job), isOnShelf ? UP : DOWN, DOWN)

interface Jobs<Job> {
  removeRow(job: Job): void
  refresh(): void
}

/** What employers do with one of their jobs. `reload` follows whatever may have changed the list. */
export function useJobDeeds<Job extends OwnJob>(jobs: Jobs<Job>, calls: JobCalls, reload = jobs.refresh) {
  const act = useAction()
  const remove = useRemoval(jobs)
  const payOrder = useOrderPayment()

  /** However it ends, the list then tells how things stand: another window may have been first. */
  const settle = (deed: Deed<Answer>) =>
    act(
      deed,
      ({ msg }) => {
        toast(msg)
        reload()
      },
      (refusal) => {
        tellFailure(refusal)
        reload()
      },
    )

  async function get({ ask, free, order, asksForNothing }: Offer, job_id: Id, fee: Due) {
    const terms = await ask()
    if (terms.code !== 200) return terms
    const { count, price } = terms.data ?? {}
    if (free && int(count) > 0) return free(job_id)
    const isFree = !asksForNothing && isSum(price) && Number(price) === 0
    if (free && !isFree && (await holdsBackNewMember(ModuleType.jobs))) return
    let answer: Answer | undefined
    const start = async (pay_type: number) => (answer = await order(job_id, pay_type, isFree))
    const payment = { amount: price, order: start, alipay: true }
    const end = await (isFree ? payBy(PayType.balance, payment) : payOrder({ ...fee, ...payment }))
    if (end === 'failed') toast('支付失败！')
    if (end === 'refused') reload()
    return end === 'paid' && answer
  }

  return {
    refresh: ({ job_id }: Job) => settle(() => get(calls.refresh, job_id, refreshFee(job_id))),
    takeDown: (job: Job) =>
      settle(async () => {
        const answer = await calls.move({ job_id: job.job_id, status: DOWN })
        if (answer.code === 200) forgetPaid(shelfFee(job)) // it can be due anew
        return answer
      }),
    putUp: (job: Job) => {
      const free = (job_id: Id) => calls.move({ job_id, status: UP })
      settle(() => get({ ...calls.shelf, free }, job.job_id, shelfFee(job)))
    },
    discard: (job: Job, after?: () => void) =>
      remove(
        job,
        async () => (await confirmDeletion(calls.question)) && calls.move({ job_id: job.job_id, status: DELETED }),
        ({ msg }) => {
          toast(msg)
          after?.()
        },
      ),
  }
}
