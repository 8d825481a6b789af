import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

export const ProfessionalServices = {
  ProfessionalServicesHome: screen(
    () => import('./home/ProfessionalServicesHome'),
    titled(t('professionalServices'), 'ProfessionalServicesBottomData'),
  ),
  ProfessionalServicesLists: screen(() => import('./home/Lists'), titled(t('professionalServicesConsultingService')), [
    'service_type',
  ]),
  DetailsOfConsultingServices: screen(
    () => import('./read/DetailsOfConsultingServices'),
    titled(t('professionalServicesDetails')),
    ['id'],
  ),
  ScienceAndTechnologyInnovationService: screen(
    () => import('./home/ScienceAndTechnologyInnovationService'),
    titled(t('scienceAndTechnologyInnovationService')),
  ),
  ListOfExpertThinkTanks: screen(() => import('./home/ListOfExpertThinkTanks'), titled(t('ListOfExpertThinkTanks'))),
  ProfessionalServicesExpertDetails: screen(() => import('./home/ExpertDetails'), titled(t('expertDetails')), ['id']),
  ProfessionalServicesDevelopmentDetails: screen(
    () => import('./read/DevelopmentDetails'),
    titled(t('developmentDetails')),
    ['id'],
  ),
  ProfessionalServicesFillInTheRequirement: screen(
    () => import('./purchase/FillInTheRequirement'),
    { ...titled(t('fillInTheRequirement')), fromLink: { price: false } },
    ['id'],
  ),
  ProfessionalServicesMine: screen(() => import('./mine/Mine'), {
    bottomMenuType: 'ProfessionalServicesBottomData',
    statusBarType: 1,
  }),
  ProfessionalServicesMyOrder: screen(() => import('./orders/MyOrder'), titled(t('professionalServicesMyOrder')), [
    'order_status',
  ]),
  ProfessionalServicesOrderDetails: screen(() => import('./orders/ServiceOrderInfo'), { statusBarType: 1 }, [
    'order_id',
  ]),
  ProfessionalServicesChooseTheTypeOfStay: screen(
    () => import('./entry/ChooseTheTypeOfStay'),
    titled(t('professionalServicesChooseTheTypeOfStay')),
  ),
  ProfessionalServicesAddCertificate: screen(() => import('./entry/AddCertificate'), {
    ...titled(t('professionalServicesAddCertificate')),
    fromLink: false,
  }),
  ProfessionalServicesInformationFilling: screen(
    () => import('./entry/InformationFilling'),
    titled(t('professionalServicesInformationFilling')),
    ['classify_id'],
  ),
  ProfessionalServicesMyAccount: screen(() => import('./mine/MyAccount'), titled(t('professionalServicesMyAccount'))),
  ProfessionalServicesMyCollection: screen(
    () => import('./kept/MyCollection'),
    titled(t('professionalServicesMyCollection')),
  ),
  ProfessionalServicesMyService: screen(
    () => import('./services/MyService'),
    titled(t('professionalServicesMyService')),
  ),
  ProfessionalServicesNewServices: screen(
    () => import('./services/NewServices'),
    titled(t('professionalServicesMyService')),
    ['id'],
  ),
  ProfessionalServicesOrderManagement: screen(
    () => import('./orders/OrderManagement'),
    titled(t('professionalServicesOrderManagement')),
  ),
  ProfessionalServicesQualificationCertificateDetails: screen(
    () => import('./entry/QualificationCertificateDetails'),
    titled(t('professionalServicesQualificationCertificateDetails')),
    ['service_id'],
  ),
  EntryDetails: screen(() => import('./entry/EntryDetails'), titled(t('entryDetails'))),
  VoucherImage: screen(() => import('./orders/VoucherImage'), titled(t('voucherImage')), ['order_id']),
  EvaluateOrder: screen(() => import('./evaluation/EvaluateOrder'), titled(t('evaluate')), ['order_id']),
  EvaluateDetail: screen(() => import('./evaluation/EvaluateDetail'), titled(t('evaluateDetail')), ['order_id']),
  EvaluateList: screen(() => import('./evaluation/EvaluateList'), titled(t('userEvaluation')), ['service_id']),
  NeedOrderInfo: screen(() => import('./orders/ServiceOrderInfo'), { statusBarType: 1 }, ['order_id']),
}
