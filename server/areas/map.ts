import { CommonApi } from '../../src/api/CommonApi'
import { HomeApi } from '../../src/api/HomeApi'
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { serve, TopLevel } from '../answers'
import { inTown, nearestPlace } from '../records/places'
import { region } from '../region'
import { platform } from '../region/users'

const PROVINCE = '澄江省'
const CITY = '澄溪市'

serve(HomeApi.mapLocation, ({ longitude, latitude }) => {
  if (!longitude || !latitude) return new TopLevel({ status: '0', info: 'INVALID_PARAMS', infocode: '20000' })
  const point = inTown({ lng: Number(longitude), lat: Number(latitude) })
  const { name, kind, district, street, address } = nearestPlace(point)
  const addressComponent = {
    country: '中国',
    province: PROVINCE,
    city: CITY,
    district,
    township: street,
    neighborhood: { name: kind === 'estate' ? name : [] },
    streetNumber: { street: address.replace(/\d.*/, '') },
  }
  const formatted_address = [PROVINCE, CITY, district, street, address, name].join('')
  return new TopLevel({
    status: '1',
    info: 'OK',
    infocode: '10000',
    regeocode: { formatted_address, addressComponent },
  })
})

serve(CommonApi.getSelectPlatformId, ({ city_name, region_name }) =>
  city_name === CITY && region.places.some(({ district }) => district === region_name)
    ? { is_has_id: 1, id: platform.id, region_name, platform_name: platform.name }
    : { is_has_id: 2 },
)

// The platform's switches.
serve(RecruitmentApi.commonGetHideInfo, () => ({ is_hide_location: '2' }))
