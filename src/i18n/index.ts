import { MoxHome } from './MoxHome'
import { MoxGroup } from './MoxGroup'
import { MoxBenefits } from './MoxBenefits'
import { LocationInformation } from './LocationInformation'
import { MoxAdvertise } from './MoxAdvertise'
import { secondHandMarket } from './secondHandMarket'
import { MoxCarpool } from './MoxCarpool'
import { CommonPage } from './CommonPage'
import { MoxHouse } from './MoxHouse'
import { MoxTakeDelivery } from './MoxTakeDelivery'
import { LocalECommerce } from './LocalECommerce'
import { MyOrder } from './MyOrder'
import { ReachHome } from './ReachHome'
import { ProfessionalServices } from './ProfessionalServices'
import { MigrantWorkersBusiness } from './MigrantWorkersBusiness'

/** Every text as [Chinese, English]; where two tables hold a key, the later one's text counts everywhere. */
const texts = {
  ...MoxHome,
  ...MoxGroup,
  ...MoxBenefits,
  ...LocationInformation,
  ...MoxAdvertise,
  ...secondHandMarket,
  ...MoxCarpool,
  ...CommonPage,
  ...MoxHouse,
  ...MoxTakeDelivery,
  ...LocalECommerce,
  ...MyOrder,
  ...ReachHome,
  ...ProfessionalServices,
  ...MigrantWorkersBusiness,
}

export const I18n = {
  locale: 'zh-US' as 'zh-US' | 'en',

  t(key: keyof typeof texts): string {
    const [zh, en = zh] = texts[key]
    return I18n.locale === 'en' ? en : zh
  },
}

export const { t } = I18n
