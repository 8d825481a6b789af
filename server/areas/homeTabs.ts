import { HomeApi } from '@/api/HomeApi'
import { pageOf, serve } from '../answers'
import { withAdverts } from '../records/adverts'
import { homeRecord, homesOnOffer } from '../records/homes'
import { jobRecord, openJobs } from '../records/jobs'

/** The home has room for a few rows only, so the first of each kind leads. */
const varied = <Row extends { kind: string }>(rows: Row[]) => [
  ...new Set([...rows.filter((row) => row === rows.find(({ kind }) => kind === row.kind)), ...rows]),
]

// The home's card would call a day's work "全职".
const lastingJobs = () => openJobs().filter(({ kind }) => kind !== 'quick')

serve(HomeApi.getIndexJobList, ({ page, limit }) =>
  pageOf(withAdverts(varied(lastingJobs()).map(jobRecord), '招聘'), page, limit),
)

serve(HomeApi.getIndexHouseList, ({ page, limit }) =>
  pageOf(withAdverts(varied(homesOnOffer()).map(homeRecord), '房产'), page, limit),
)
