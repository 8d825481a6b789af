import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'

const KINDS: Record<string, number> = { development: 1, innovation: 2, advice: 3 }

/** An expert's leading service as a row of a list. */
export function proServiceRecord(expert: Fact<'experts'>) {
  const person = byId(region.people, expert.person_id)
  const [service] = expert.services!
  return {
    id: expert.id,
    service_type: KINDS[expert.kind],
    service_name: `${expert.field}：${service.name}`,
    service_cover: photo(expert.photos![0], expert.id),
    service_price: String(service.price),
    user_name: person.name,
    employment_name: person.job,
    chat_num: expert.asked,
  }
}

/** The most consulted first. */
export const experts = () => region.experts.filter(({ services }) => services).sort((a, b) => b.asked! - a.asked!)
