import type { Route } from '@/router/routes'
import { CommonPageRouter } from '@/Views/CommonPage/routes'
import { homeRouter } from '@/Views/Home/routes'
import { LocalECommerce } from '@/Views/LocalECommerce/routes'
import { LocalInformationRouter } from '@/Views/LocalInformation/routes'
import { MigrantWorkersBusinessRouter } from '@/Views/MigrantWorkersBusiness/routes'
import { MoxAdvertiseRouter } from '@/Views/MoxAdvertise/routes'
import { MoxBenefitsRouter } from '@/Views/MoxBenefits/routes'
import { MoxCarpool } from '@/Views/MoxCarpool/routes'
import { MoxGroupRouter } from '@/Views/MoxGroup/routes'
import { MoxHouse } from '@/Views/MoxHouse/routes'
import { MoxTakeDelivery } from '@/Views/MoxTakeDelivery/routes'
import { ProfessionalServices } from '@/Views/ProfessionalServices/routes'
import { ReachHomeRoute } from '@/Views/ReachHome/routes'
import { SecondhandMarketRouter } from '@/Views/SecondhandMarket/routes'

/** Every route of the app, for its one stack. Where two lines use a name, the later one's screen opens. */
export const RouterTest = {
  ...homeRouter,
  ...MoxGroupRouter,
  ...LocalInformationRouter,
  ...MoxAdvertiseRouter,
  ...MoxBenefitsRouter,
  ...SecondhandMarketRouter,
  ...MoxCarpool,
  ...CommonPageRouter,
  ...MoxHouse,
  ...MoxTakeDelivery,
  ...LocalECommerce,
  ...ReachHomeRoute,
  ...ProfessionalServices,
  ...MigrantWorkersBusinessRouter,
}

type Table = typeof RouterTest
type Params = { [Name in keyof Table]: Table[Name] extends Route<infer Its> ? Its : never }

declare module '../router/routes' {
  interface RouteTable extends Params {}
}
