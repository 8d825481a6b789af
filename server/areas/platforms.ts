import { CommonApi } from '@/api/CommonApi'
import { Refusal, serve, TopLevel } from '../answers'
import { cities } from '../records/country'
import { chosenPlatforms, isClosed, platformOf, platforms } from '../records/platforms'

const regions = platforms.flatMap(({ id, name, regions }) =>
  Object.entries(regions).map(([region_name, letter]) => ({
    letter,
    platform_id: id,
    platform_name: name,
    region_name,
  })),
)

serve(CommonApi.getPlatfromList, ({ keywords = '' }) => {
  const found = regions.filter(({ region_name }) => region_name.includes(keywords.trim()))
  const letters = [...new Set(found.map(({ letter }) => letter))].sort()
  return new TopLevel({ list: letters.map((name) => ({ name, list: found.filter(({ letter }) => letter === name) })) })
})

serve(CommonApi.getSelectPlatformId, ({ region_name }) => {
  const found = regions.find((one) => one.region_name === region_name)
  return found
    ? { is_has_id: 1, id: found.platform_id, region_name, platform_name: found.platform_name }
    : { is_has_id: 2 }
})

serve(CommonApi.changePlatfrom, ({ platform_id, jump_id }, user) => {
  const platform = platformOf(platform_id)
  if (!platform) throw new Refusal(2000, '该平台不存在')
  if (user) chosenPlatforms.set(user, platform)
  return { is_open: isClosed(platform.id, jump_id) ? 2 : 1 }
})

// All platforms show the homes of the one town.
serve(CommonApi.getUserPlatfromInfo, (_, user, { platformId }) => ({
  platform_name: platformOf(platformId)?.name,
  region_id: cities[0].id,
}))
