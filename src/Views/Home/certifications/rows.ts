import { enterHomeShop, enterShop } from '@/components/links/enterShop'
import type { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { ModuleType } from '@/utils/numberings'
import type { Id } from '@/utils/values'

type Flag = 'is_auth' | 'is_deliver' | 'is_car' | 'is_shop' | 'is_family_shop' | 'is_service' | 'job_is_firm'

/** What a profile says of the user's roles. */
export type Roles = Partial<Record<Flag | 'agent_identity', Id | null>>

export const HELD = 1
export const NOT_HELD = 2

interface Certificate {
  title: Parameters<typeof t>[0]
  field?: keyof Roles
  /** What has been handed in, and what was found: both show once it is held. */
  des: string
  res: string
  /** Where it is needed. */
  line?: number
  /** Opens where it is applied for. */
  apply?(): Promise<void> | void
}

const { navigate } = NavigationService

// prettier-ignore
const CERTIFICATES: Certificate[] = [
  { title: 'RealNameAuth', field: 'is_auth', des: '用户已提供身份证信息', res: '联网认证', apply: () => navigate('Certification') },
  { title: 'CertForwarder', field: 'is_deliver', line: ModuleType.errands, des: '用户已提供身份证信息', res: '身份信息符合要求', apply: () => navigate('ApplyForResidence') },
  { title: 'busOwners', field: 'is_car', line: ModuleType.carpool, des: '车主已提供驾驶证及行驶证信息', res: '驾龄符合要求', apply: () => navigate('MinBus') },
  { title: 'CertifiedStore', field: 'is_shop', line: ModuleType.shops, des: '商家已提供营业执照/身份证信息', res: '营业执照符合要求', apply: enterShop },
  { title: 'HomeService', field: 'is_family_shop', line: ModuleType.homeServices, des: '商家已提供营业执照/身份证信息', res: '营业执照符合要求', apply: enterHomeShop },
  { title: 'professionalServices', field: 'is_service', line: ModuleType.professional, des: '用户已提供身份证信息', res: '资质符合要求', apply: () => navigate('ProfessionalServicesChooseTheTypeOfStay') },
  { title: 'RecruitmentEnterprises', field: 'job_is_firm', line: ModuleType.jobs, des: '企业已提供认证资料', res: '资质符合要求', apply: () => navigate('AdvertiseEntryOptions') },
  { title: 'RealEstateAgency', field: 'agent_identity', line: ModuleType.houses, des: '用户已提供认证资料', res: '资质符合要求', apply: () => navigate('HouseIntermediaryApply') },
  { title: 'SecurityScreening', des: '背景资料符合要求', res: '与公安部联网审核' },
]

function stateOf(profile: Roles, field?: keyof Roles) {
  const value = Number((field && profile[field]) ?? NaN)
  if (Number.isNaN(value)) return NOT_HELD
  // This one counts the other way round: 1 is an ordinary user.
  if (field === 'agent_identity') return value === 1 ? NOT_HELD : HELD
  return value
}

/** All nine, the held ones first. */
export const certificationRows = (profile: Roles) =>
  CERTIFICATES.map((one, at) => ({
    ...one,
    icon: `/home/Mine/cert/cer_${at + 1}.png`,
    is_auth: stateOf(profile, one.field),
  })).sort((a, b) => a.is_auth - b.is_auth)

export type CertificationRow = ReturnType<typeof certificationRows>[number]
