import { useState } from 'react'
import { useOnReturn } from '@/hooks/useScreen'
import { isSame } from '@/utils/values'
import type { OwnJob } from './useJobDeeds'

/**
 * The jobs that are ticked, as the list tells them now. They outlive a change of its filter, and so may not be on show.
 * Whoever has been elsewhere begins anew.
 */
export function useChosenJobs<Job extends OwnJob>(rows: Job[]) {
  const [kept, keep] = useState<Job[]>([])
  const isIt = (job: Job) => (other: Job) => isSame(other.job_id, job.job_id)
  const chosen = kept.map((job) => rows.find(isIt(job)) ?? job)
  const isChosen = (job: Job) => chosen.some(isIt(job))
  const isAll = rows.length > 0 && rows.every(isChosen)
  const drop = (job: Job) => keep((now) => now.filter((other) => !isIt(job)(other)))
  const clear = () => keep([])
  useOnReturn(clear)
  return {
    chosen,
    isChosen,
    isAll,
    drop,
    clear,
    toggle: (job: Job) => (isChosen(job) ? drop(job) : keep((now) => [...now, job])),
    toggleAll: () => keep(isAll ? [] : rows),
  }
}
