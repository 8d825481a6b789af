import { useEffect } from 'react'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { sendLine } from '@/components/dialogs/sendLine'
import { offerCall } from '@/components/modules/offerCall'
import { isJoining } from '@/components/payment/membership'
import { useAction } from '@/hooks/useAction'
import { useLoad, useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { ActsAs, CompanyLine, FirmType, ModuleType, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { offerHotline } from '../components/offerHotline'
import type { Recruit } from '../components/useRecruitIdentity'
import { useSwitchIdentity } from '../components/useSwitchIdentity'
import { Banner, Centre, menuEntry } from './Centre'

const { navigate } = NavigationService

interface Firm {
  company_name: string
  logo: string
  phone: string
  /** The platform's. */
  hotline: string
  /** 1 member, 2 not. */
  is_vip: Id
  /** Of the membership. */
  end_time: string
  received_resume_num: Id
  job_count: Id
  follow_num: Id
  read_num: Id
}

const NO_MEMBER = 2

/** Tells the pages of orders, invoices and memberships, which other lines have too, that they are opened from here. */
const HERE = { type: CompanyLine.jobs }

/** Hands the recruiting account to the user of another phone. */
const transferAccount = () =>
  sendLine('商家转移', { keyboardType: 'numeric', placeholder: '对方手机号' }, (user_phone) =>
    RecruitmentApi.changeJobBusiness({ user_phone }),
  )

const offerMembership = (hotline?: string) =>
  offerHotline('购买会员套餐，请联系客服', hotline, { cancleText: '我再想想', sureText: '拨打电话' })

export function EmployerCentre({ identity, user, ...recruit }: Recruit) {
  const isApproved = int(identity.data.examine_status) === Review.approved
  const firm = useLoad(() => RecruitmentApi.companyBaseInfo<Firm>(), [], { when: isApproved })
  const levels = useRows(() => RecruitmentApi.vipLevelList<object[]>({ page: 1, limit: 1 }), [], { when: isApproved })
  const reload = () => {
    recruit.reload()
    firm.reload()
    levels.reload()
  }
  const { hotline, is_vip } = firm.data
  const hasPaid = isJoining(ModuleType.jobs, is_vip)
  const isNoMember = int(is_vip) === NO_MEMBER && !hasPaid

  // When they act as a seeker later, the line's home offers to change back.
  useEffect(() => {
    if (isApproved) AppStore.dispatch(AppActions.setShowRoleSwitch(true))
  }, [isApproved])

  const act = useAction()
  const switchIdentity = useSwitchIdentity(reload)
  const transfer = () =>
    act(transferAccount, ({ msg }) => {
      toast(msg)
      emitEvent(AppEvents.UPDATE_SWITCH_IDENTITY)
    })

  const openJobs = () => navigate('AdvertiseJobManagement')
  const openResumes = () => navigate('AdvertiseResumeManagement')
  const openPeople = (type: number) => navigate('AdvertiseBrowseMeCompanyList', { type })
  const openInfo = () => navigate('AdvertiseCompanyInfo', { id: 0 }) // 0 is the own firm, which can be changed there
  const openServices = () => navigate('AdvertiseMemberServices')
  const sendToHotline = () => offerCall('温馨提示', '购买会员套餐，请先联系客服', hotline)

  return (
    <Centre
      identity={identity}
      records={[firm]}
      reload={reload}
      picture={firm.data.logo}
      name={firm.data.company_name}
      badge={firm.state === 'ready' && { picture: '/LocalInformation/cert.png', width: 82, 'aria-label': '已认证' }}
      line={firm.data.phone}
      completion={{
        title: int(identity.data.firm_type) === FirmType.shop ? '店铺资料完善度' : '企业资料完善度',
        ratio: user.firm_completion_ratio,
        improve: openInfo,
      }}
      counters={[
        ['收到简历', firm.data.received_resume_num, openResumes],
        ['招聘职位', firm.data.job_count, openJobs],
        ['关注我的', firm.data.follow_num, () => openPeople(1)],
        ['谁看过我', firm.data.read_num, () => openPeople(2)],
      ]}
      banner={
        isNoMember ? (
          <Banner
            title="购买会员套餐"
            line="快速找到最合适的求职者，提高招聘效率"
            action="立即开通"
            onPress={() => act(() => offerMembership(hotline))}
          />
        ) : (
          isOne(is_vip) && <Banner title={`会员有效期至${firm.data.end_time}`} action="查看" onPress={openServices} />
        )
      }
      menu={[
        menuEntry('发布职位', 'fabuzhiwei', () => navigate('AdvertiseSelect')),
        menuEntry('职位管理', 'zhiweiguanli', openJobs),
        menuEntry('职位置顶', 'zhiweizhiding', () => navigate('AdvertiseJobTopManagement')),
        menuEntry('简历管理', 'jianliguanli', openResumes),
        menuEntry('会员购买', 'huiyuangoumai', () =>
          levels.data.length ? navigate('MemberPackage', HERE) : sendToHotline(),
        ),
        menuEntry('会员服务', 'huiyuanfuwu', isNoMember ? sendToHotline : openServices),
        menuEntry('职位推广', 'zhiweituiguang', () => navigate('AdvertiseJobPromotion')),
        menuEntry('我的订单', 'wodedingdan', () => navigate('CompanyOrder', HERE)),
        menuEntry('简历收藏', 'jianlishoucang', () => navigate('AdvertiseResumeCollect')),
        menuEntry('企业资料', 'qiyeziliao', openInfo),
        menuEntry('人才关注', 'rencaiguanzhu', () => navigate('AdvertiseTalentFollow')),
        menuEntry('发票管理', 'fapiaoguanli', () => navigate('InvoiceManagement', HERE)),
        menuEntry('地址管理', 'dizhiguanli', () => navigate('AdvertiseAddressList', { comeType: 2 })),
      ]}
      others={[
        menuEntry('联系平台', 'lianxipingtai', () => navigate('ContactPlatform')),
        ...(isApproved
          ? [
              menuEntry('切换身份', 'qiehuanshenfen', () => switchIdentity(ActsAs.seeker)),
              menuEntry('招聘账号转移', 'zhaopinzhanghaozhuanyi', transfer),
            ]
          : []),
      ]}
    />
  )
}
