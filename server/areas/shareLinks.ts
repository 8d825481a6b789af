// What the platform recommends for sharing.
import { BenefitsApi } from '@/api/BenefitsApi'
import { convert, HouseRouteKind, HouseServerKind } from '@/utils/numberings'
import { serveUser, TopLevel } from '../answers'
import { firmById, firmOfJob, logoOf } from '../records/firms'
import { homeRecord, homesOnOffer, kindOf } from '../records/homes'
import { jobKind, openJobs } from '../records/jobs'
import { coverOf, shownNews, typeOfNews } from '../records/news'
import { picturesOf, shownPosts } from '../records/posts'
import { shareLinks } from '../records/shareLinks'
import { sharesOf } from './share'

/** What a link leads to, while residents can see it: its cover, and the numbers that tell its kind. */
function targetOf({ company_id, job_id, post_id, news_id, home_id }: (typeof shareLinks)[number]) {
  // The first id that leads somewhere decides. A firm is answered at once, while the others are
  // sought only among what is open, shown or on offer. A link whose job has closed therefore falls
  // through the remaining searches and ends as undefined.
  if (company_id) return { share_cover: logoOf(firmById(company_id)), share_type: 1, job_type: 1 }
  const job = openJobs().find(({ id }) => id === job_id)
  if (job) return { share_cover: logoOf(firmOfJob(job)!), share_type: 1, job_type: 2, position_type: jobKind(job) }
  const post = shownPosts().find(({ id }) => id === post_id)
  if (post) return { share_cover: picturesOf(post)[0], share_type: 2 }
  const news = shownNews().find(({ id }) => id === news_id)
  if (news) return { share_cover: coverOf(news), share_type: 3, news_type: typeOfNews(news) }
  const home = homesOnOffer().find(({ id }) => id === home_id)
  if (!home) return undefined
  // Homes carry one numbering of kinds and the answer needs another, so the kind is converted.
  const house_type = convert(kindOf(home), HouseRouteKind, HouseServerKind)
  return { share_cover: homeRecord(home).covers, share_type: 4, house_type }
}

serveUser(BenefitsApi.recommendShareList, (_, user) => {
  // flatMap lets a link without a target drop out by giving an empty list.
  const list = shareLinks.flatMap((link) => {
    const target = targetOf(link)
    if (!target) return []
    const { times, helpers } = sharesOf(user, link.id)
    // The points shown follow what help pays: 3 helpers on a link worth 5 points make 15. The
    // product holds because help lets a reader in only once per user and link.
    return {
      id: link.id,
      ...target,
      detail_id: link.company_id ?? link.job_id ?? link.post_id ?? link.news_id ?? link.home_id,
      share_title: link.name,
      share_num: times,
      read_num: helpers.length,
      my_integral_num: helpers.length * link.points!,
    }
  })
  return new TopLevel({ list })
})
