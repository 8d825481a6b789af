/*
 * Maps the names of the recruitment screens to how each is loaded, what its header looks like and
 * which parameters it takes. Entries made with `screen` hold a dynamic import, so a screen's
 * module is fetched when its loader is called and not along with this table. Entries made with
 * `unbuilt` take no loader and name their parameters as type arguments. Each entry has either a
 * title through `titled` or `statusBarType: 2`. The `t(...)` calls run while this module is
 * loaded.
 */
import { t } from '../../i18n'
import { screen, titled, unbuilt } from '../../router/routes'

/**
 * The keys are the names that `navigate` and `replace` are called with and that a résumé section
 * keeps as its `form`, so renaming one means changing those as well. In `unbuilt` the first type
 * argument lists what must be passed, the second what may be; `never` stands for nothing required.
 * `AdvertiseAddResumeTwo`, for example, needs `resume_id` and `type`, while `isAdd` can be left
 * out. `fromLink: false` goes with parameters such as `getResultData` of
 * `AdvertiseSelectIndustry`: it is a function, which a link's address can't carry. `fromLink` can
 * also be set for single parameters, as for `AdvertiseSeekMap`.
 */
export const MoxAdvertiseRouter = {
  AdvertiseIndex: screen(() => import('./home/AdvertiseIndex'), titled(t('employment'))),
  AdvertiseFindJob: screen(() => import('./jobs/AdvertiseFindJob'), titled(t('seekJob'), 'advertiseBottomData')),
  AdvertiseFindTalent: screen(() => import('./talents/AdvertiseFindTalent'), titled(t('lookIngTalent'))),
  AdvertiseMine: screen(() => import('./centre/AdvertiseMine'), { statusBarType: 2 }),
  AdvertiseFullTime: screen(() => import('./jobs/AdvertiseFullTime'), titled(t('bathFullTime'))),
  AdvertiseFullTimeMore: screen(
    () => import('./jobs/AdvertiseFullTimeMore'),
    { statusBarType: 2, fromLink: { refreshData: false } },
    ['type'],
  ),
  AdvertisePartTime: screen(() => import('./gigs/AdvertisePartTime'), titled(t('partTime'))),
  AdvertisePosterDetail: screen(() => import('./fairs/AdvertisePosterDetail'), titled(t('jobFair')), [
    'jobFair_id',
    'type',
  ]),
  AdvertiseCompanyZone: screen(() => import('./companies/AdvertiseCompanyZone'), titled(t('enterpriseZone'))),
  AdvertiseJobFair: screen(() => import('./fairs/AdvertiseJobFair'), titled(t('jobFair'))),
  AdvertiseJobFairDetail: screen(() => import('./fairs/AdvertiseJobFairDetail'), titled(t('exhibitors')), [
    'jobFair_id',
  ]),
  AdvertiseCompanyDetail: screen(() => import('./companies/AdvertiseCompanyDetail'), { statusBarType: 2 }, [
    'company_id',
  ]),
  AdvertiseShop: screen(() => import('./jobs/AdvertiseShop'), titled(t('shopRecruitment'))),
  AdvertiseGeneralZone: screen(() => import('./jobs/AdvertiseGeneralZone'), titled(t('generalWorker'))),
  AdvertiseNearbyJob: screen(() => import('./jobs/AdvertiseNearbyJob'), titled(t('nearbyPosition'))),
  AdvertiseJobQuick: screen(() => import('./gigs/AdvertiseJobQuick'), titled(t('rapidRecruitment'))),
  AdvertiseTalentDetail: screen(() => import('./talentDetail/AdvertiseTalentDetail'), { statusBarType: 2 }, [
    'resume_id',
  ]),
  AdvertiseMyResume: unbuilt(titled(t('myResume'))),
  AdvertiseAddResumeWhite: unbuilt<
    'type',
    'resume_id' | 'refreshData' | 'routeName' | 'isJobDetail' | 'sourceType' | 'log_id' | 'userType' | 'KX_Key_From'
  >({ statusBarType: 2 }),
  AdvertiseAddResumeTwo: unbuilt<'resume_id' | 'type', 'isAdd' | 'isScroll' | 'refreshData' | 'KX_Key_From'>(
    titled(t('resumeName')),
  ),
  AdvertiseWorkExperience: unbuilt<'resume_id' | 'type' | 'refreshData', 'id'>({
    ...titled(t('workExperience')),
    fromLink: false,
  }),
  AdvertiseAddEducation: unbuilt<'resume_id' | 'type' | 'refreshData', 'id'>({
    ...titled(t('educationExperience')),
    fromLink: false,
  }),
  AdvertiseJobIntension: unbuilt<'type' | 'resume_id' | 'refreshData', 'id'>({
    ...titled(t('jobIntension')),
    fromLink: false,
  }),
  AdvertiseSelectIndustry: unbuilt<'list' | 'resultList' | 'getResultData', 'isMultiple'>({
    ...titled(t('selectIndustry')),
    fromLink: false,
  }),
  AdvertiseJobManagement: unbuilt<never, 'fair_id' | 'Refresh'>(titled(t('jobM'))),
  AdvertiseResumeList: unbuilt<'id' | 'fair_id' | 'type'>(titled(t('resumes'))),
  AdvertiseJobTopManagement: unbuilt(titled(t('topM'))),
  AdvertiseSetTopJob: unbuilt<'returnData'>({ ...titled(t('setTopJob')), fromLink: false }),
  AdvertiseResumeManagement: unbuilt<never, 'id' | 'Refresh'>(titled(t('resumes'))),
  AdvertiseMemberServices: unbuilt(titled(t('MS'))),
  AdvertiseJobPromotion: unbuilt(titled(t('jobPromotion'))),
  AdvertiseAddPromotion: unbuilt<never, 'activity_id' | 'activity_budget' | 'job_name'>(titled(t('jobPromotion'))),
  AdvertiseJobPromotionList: unbuilt<'callBack'>({ ...titled(t('selectPosition')), fromLink: false }),
  AdvertiseResumeCollect: unbuilt(titled(t('RC'))),
  AdvertiseCompanyInfo: unbuilt<'id', 'firm_type'>({ statusBarType: 2 }),
  AdvertiseBrowseMeCompanyList: unbuilt<'type', 'Refresh'>(titled('')),
  AdvertiseTalentFollow: unbuilt(titled(t('TC'))),
  AdvertiseAddSubject: unbuilt<'resume_id' | 'type' | 'refreshData', 'id'>({
    ...titled(t('projectExperience')),
    fromLink: false,
  }),
  AdvertiseInterview: unbuilt<never, 'Refresh'>(titled(t('interviewInvitation'))),
  AdvertiseJobCollect: unbuilt<never, 'refreshData'>(titled(t('positionCollection'))),
  AdvertiseAttend: unbuilt<'type', 'Refresh'>(titled('')),
  AdvertisePromotion: unbuilt(titled(t('promotionInResidence'))),
  AdvertiseSelect: unbuilt<never, 'fair_id' | 'type'>({ statusBarType: 2 }),
  AdvertiseHistory: unbuilt(titled(t('deliveryRecord'))),
  AdvertisePositionView: unbuilt(titled(t('browseJob'))),
  AdvertiseEntryOptions: unbuilt<never, 'onRefresh'>(titled(t('entryOptions'))),
  EnterpriseSettlement: unbuilt<'type', 'comeType'>({ statusBarType: 2 }),
  BlockedFirm: unbuilt(titled(t('BlockedFirm'))),
  AdvertiseAddressList: unbuilt<'comeType', 'callBackFn'>(titled(t('addressM'))),
  AdvertiseAddressAdd: unbuilt<'id' | 'returnData'>({ ...titled(t('addressEdit')), fromLink: false }),
  AdvertiseRecruitment: unbuilt<'type', 'userType' | 'activeIndex' | 'id' | 'fair_id'>({ statusBarType: 2 }),
  AdvertiseSeekMap: screen(
    () => import('./map/AdvertiseSeekMap'),
    { ...titled(t('map')), fromLink: { callBack: false, mapProperties: false } },
    ['lng', 'lat'],
  ),
  AdvertiseWorkFunction: unbuilt<'resume_id' | 'type' | 'refreshData', 'id' | 'vocation_name' | 'vocation_time'>({
    ...titled(t('selectFunction')),
    fromLink: false,
  }),
  AdvertiseFocusCompany: unbuilt(titled(t('focusOnEnterprises'))),
  AdvertiseQuickJobMan: unbuilt<never, 'isJobDetail' | 'refreshData'>(titled('兼职/零工求职管理')),
  AdvertiseQuickRecruitment: unbuilt<never, 'fair_id'>(titled('招聘零工管理')),
  AdvertiseJobEntryOptions: screen(() => import('./centre/AdvertiseJobEntryOptions'), titled('入驻选择')),
  AdvertiseJobDetail: screen(() => import('./jobDetail/AdvertiseJobDetail'), { statusBarType: 2 }, ['job_id']),
}
