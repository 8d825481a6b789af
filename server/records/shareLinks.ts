import { region } from '../region'

/** What the platform recommends for sharing, for `points` with each neighbour who opens the link. */
export const shareLinks = region.rewards.filter(({ kind }) => kind === 'share')

/** A record's `share_link_id`, by which its shares are counted. Most have none. */
export const shareLinkOf = (record: 'job_id' | 'post_id' | 'news_id' | 'home_id', id: number) =>
  shareLinks.find((link) => link[record] === id)?.id ?? 0
