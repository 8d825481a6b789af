// What the sample users and records are good for, as the page "/test" tells it.
import { regionNotes, type region } from './region'

/** The groups of the page, by the words that the code has for the app's lines. */
export const GROUPS = [
  'people',
  'phone',
  'platform',
  'shops',
  'orders',
  'home services',
  'jobs',
  'homes',
  'second-hand',
  'carpool',
  'errands',
  'experts',
  'circle',
  'news',
  'benefits',
  'shopkeepers',
  'chats',
] as const
export type Group = (typeof GROUPS)[number]

const FILES: Record<keyof typeof region, Group> = {
  banners: 'platform',
  comments: 'circle',
  companies: 'jobs',
  couponBoxes: 'shops',
  coupons: 'shops',
  deliveries: 'jobs',
  entrustments: 'homes',
  errands: 'errands',
  experts: 'experts',
  goods: 'shops',
  goodsReviews: 'shops',
  homes: 'homes',
  homesWanted: 'homes',
  houseActivities: 'homes',
  jobFairs: 'jobs',
  jobs: 'jobs',
  lives: 'shops',
  messages: 'chats',
  news: 'news',
  people: 'people',
  places: 'platform',
  posts: 'circle',
  promotions: 'jobs',
  resumes: 'jobs',
  rewards: 'benefits',
  rides: 'carpool',
  secondhand: 'second-hand',
  services: 'home services',
  shopActivities: 'shops',
  shopEntries: 'shops',
  shops: 'shops',
  suits: 'shops',
  topics: 'circle',
}

export interface Note {
  group: Group
  /** The heading above it: a file of the region, or none. */
  file: string
  about: string
  text: string
}

export const notes: Note[] = regionNotes.map(({ file, ...note }) => {
  const group = FILES[file]
  return { group, file: file === group ? '' : file, ...note }
})

/** Tells what a record is good for that no file of the region has. */
export const note = (group: Group, about: string | number, text: string) =>
  void notes.push({ group, file: '', about: String(about), text })
