/*
 * Draws a row of the job search by which ids its record carries, handing jobs to the modular card
 * and the rest to a company card wrapped for adverts.
 */
import type { JobListItem } from '@/components/cards/JobCards'
import ModularCard from '@/components/feed/ModularCard'
import { ModularTabKind } from '@/components/feed/modularLines'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { CompanyCard, type CompanyListItem } from '@/Views/MoxAdvertise'
import type { RowProps } from '../lines'

/** Companies and adverts stand among the jobs, and have the `company_id`. */
export default function JobRow({ record, ...row }: RowProps<OrAdvert<Partial<JobListItem & CompanyListItem>>>) {
  // A record with both ids would draw both cards, one with neither draws nothing. The `!!` keeps a
  // 0 from being rendered as a child.
  return (
    <>
      {!!record.job_id && <ModularCard {...row} kind={ModularTabKind.jobs} record={record} />}
      {!!record.company_id && (
        <RowOrAdvert row={record}>
          <CompanyCard companyInfo={record as CompanyListItem} />
        </RowOrAdvert>
      )}
    </>
  )
}
