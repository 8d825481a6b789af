/*
 * Puts the paid operations of a company's account, for recruitment and for house agencies, behind
 * one shape, so that a page can list levels and packages, buy them and handle invoices without
 * asking which line it serves. `companyLine` picks the object by comparing the page's `type` with
 * `CompanyLine`, not with `ModuleType`; whatever isn't `CompanyLine.houses` gets the operations of
 * jobs.
 */
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { NavigationService } from '@/router/NavigationService'
import { CompanyLine, ModuleType, type ValueOf } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/**
 * This object also sets the type of `houses`. The cast widens `module` to the values of
 * `ModuleType`, since `houses` has to hold another one in the same field.
 */
const jobs = {
  module: ModuleType.jobs as ValueOf<typeof ModuleType>,
  /** Leads on from a purchase, where the page below doesn't tell what the company has now. */
  showServices: () => NavigationService.navigate('AdvertiseMemberServices'),
  levels: RecruitmentApi.vipLevelList,
  packages: RecruitmentApi.vipPackageList,
  buyLevel: (vip_id: Id, pay_type: number) => RecruitmentApi.buyVip({ vip_id, pay_type, source: 1 }),
  buyPackage: (vip_package_id: Id, pay_type: number) =>
    RecruitmentApi.buyVipPackage({ vip_package_id, pay_type, source: 1 }),
  orders: RecruitmentApi.orderList,
  invoices: RecruitmentApi.invoiceManageList,
  invoice: RecruitmentApi.invoiceDetailInfo,
  askInvoice: RecruitmentApi.addFirmInvoice,
  sendInvoice: RecruitmentApi.sendEmail,
}

/**
 * Typed by `jobs`, so an operation added there fails to compile until it has a counterpart here.
 */
const houses: typeof jobs = {
  module: ModuleType.houses,
  // Does nothing, so that a page may call it for either line without a check.
  showServices() {},
  levels: HouseAgencyApi.houseVipLevelList,
  packages: HouseAgencyApi.houseVipPackageList,
  buyLevel: (vip_id, pay_type) => HouseAgencyApi.houseBuyVip({ vip_id, pay_type, source: 1 }),
  buyPackage: (vip_package_id, pay_type) => HouseAgencyApi.houseBuyVipPackage({ vip_package_id, pay_type }),
  orders: HouseAgencyApi.orderListHouse,
  invoices: HouseAgencyApi.invoiceList,
  invoice: HouseAgencyApi.invoiceDetailInfoHouse,
  askInvoice: HouseAgencyApi.addInvoice,
  sendInvoice: HouseAgencyApi.sendEmailHouse,
}

/** The operations of a company's account, by the line that a page is opened for. */
export const companyLine = (type?: Id) => (int(type) === CompanyLine.houses ? houses : jobs)
