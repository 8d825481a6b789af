/*
 * Opens the share sheet for a résumé, with a link that leads back to the talent's page.
 */
import { openShareSheet } from '@/components/share/ShareSheet'
import { AppConfig } from '@/config/AppConfig'
import { joined } from '@/components/cards/listing'
import { ShareTitleKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import type { TalentInfo } from './TalentRecord'

interface Link {
  resume_id: Id
  /** A `ResumeKind`. */
  type?: Id
  /** The share, by which the server knows who comes through it. */
  log_id?: Id
}

/**
 * The empty defaults keep the word `undefined` out of the link: for résumé 7 alone, it ends in
 * `?resume_id=7&type=&log_id=`.
 */
export function shareTalent(talent: TalentInfo, { resume_id, type = '', log_id = '' }: Link) {
  const page = 'Views/MoxAdvertise/Page/AdvertiseTalentDetail/AdvertiseTalentDetail'
  // The description is cut after 33 characters, wherever that falls.
  openShareSheet({
    title: `求职·${talent.user_name ?? ''}`,
    des: joined(' | ', talent.sex, talent.year, talent.experience_name, talent.education).slice(0, 33),
    imgPath: talent.user_pic,
    linkUrl: `${AppConfig.H_BASE_URL}${page}?resume_id=${resume_id}&type=${type}&log_id=${log_id}`,
    share_module: ShareTitleKind.jobs,
    noProcessDes: true,
    notShow: 8,
  })
}
