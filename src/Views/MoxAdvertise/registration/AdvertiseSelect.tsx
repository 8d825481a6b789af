import { RecruitmentApi } from '@/api/RecruitmentApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { DetailSkeleton } from '@/components/basics/DetailPart'
import { PublishKinds } from '@/components/lists/PublishKinds'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { FirmType, ResumeKind, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { RecruitmentType } from '../codes'
import type { RecruitIdentity } from '../components/useRecruitIdentity'

const { navigate } = NavigationService

interface Params {
  /** The job fair for which it is. */
  fair_id?: Id
  /** Some callers tell it; who looks decides what is offered. */
  type?: Id
}

/** What is published: jobs by approved employers, whatever they act as, and résumés by everybody else. */
export default function AdvertiseSelect({ fair_id = '' }: Params) {
  const identity = useLoad(() => RecruitmentApi.getUserIdentity<RecruitIdentity>(), [], { onReturn: true })
  const { is_entry, examine_status, firm_type } = identity.data
  const isEmployer = isOne(is_entry) && int(examine_status) === Review.approved
  const isEnterprise = int(firm_type) === FirmType.company
  const act = useAction()
  const { isOnTop } = useScreen()

  const job = (title: string, type: number) => ({
    title,
    open: () => navigate('AdvertiseRecruitment', { activeIndex: 1, type, userType: 0, fair_id }),
  })
  const openFullTime = () =>
    act(
      () => RecruitmentApi.isAddResume<{ is_exist_resume?: Id; resume_id: Id } | null>({ type: ResumeKind.fullTime }),
      ({ data }) => {
        const opened = { type: ResumeKind.fullTime, KX_Key_From: 1 }
        if (!isOnTop()) return
        if (isOne(data?.is_exist_resume)) navigate('AdvertiseAddResumeTwo', { ...opened, resume_id: data!.resume_id })
        else navigate('AdvertiseAddResumeWhite', opened)
      },
    )

  return (
    <>
      <PageHeader navTitle={t('wantToRecruit')} showLeftBtn type={2} />
      <PublishKinds
        {...identity.page}
        skeleton={<DetailSkeleton />}
        line={`请选择您的${isEmployer ? '招聘' : '求职'}类型，以便我们提供更精准的服务`}
        kinds={
          isEmployer
            ? [
                isEnterprise ? job('全职招聘', RecruitmentType.company) : job('店铺招聘', RecruitmentType.shop),
                job('兼职招聘', RecruitmentType.partTime),
              ]
            : [
                { title: '全职简历', open: openFullTime },
                {
                  title: '兼职简历',
                  open: () => navigate('AdvertiseAddResumeWhite', { type: ResumeKind.partTime, fair_id }),
                },
              ]
        }
      />
    </>
  )
}
