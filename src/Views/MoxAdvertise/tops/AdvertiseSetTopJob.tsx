import { useState } from 'react'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { TopForm } from '@/components/payment/TopForm'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { ModuleType } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** Buys a place at the top of the lists for one of the employer's jobs. */
export default function AdvertiseSetTopJob() {
  const [job, choose] = useState<{ job_id: Id; name: string }>()
  return (
    <TopForm
      kind="职位"
      load={RecruitmentApi.topJobPositionList}
      askTotal={RecruitmentApi.calculationPositionPrice}
      order={(days) => RecruitmentApi.buyJobTopPosition({ ...days, job_id: job?.job_id })}
      chosen={job && { line: ModuleType.jobs, order_id: job.job_id }}
    >
      <ChoiceRow
        label="选择置顶职位"
        title="请选择"
        none="职位为空，发布职位再试"
        load={() => RecruitmentApi.selectJobList()}
        idKey="id"
        nameKey="job_name"
        value={job?.name}
        placeholder="请选择职位"
        onChoose={(job_id, name) => choose({ job_id, name })}
      />
    </TopForm>
  )
}
