import { HomeApi } from '@/api/HomeApi'
import { DetailBar } from '@/components/bars/DetailBar'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { RichTextView } from '@/components/media/RichTextView'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useShellTitle } from '@/hooks/useShellTitle'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { PromotionKind, PromotionStatus } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { askToTakePart } from './askShopkeeper'
import type { PromotionActivityDetail, PromotionActivityEntry } from './Promotion'
import { useInvitation } from './useInvitation'

interface Params {
  activity_id?: Id
  /** A `PromotionKind`. */
  activity_type?: Id
  /** The promotion as the list tells it. */
  orderinfo?: Partial<PromotionActivityEntry>
}

/** The rules of a promotion, and the ways to earn by it. */
export default function PromotionRichtext({
  activity_id = '',
  activity_type = PromotionKind.resumes,
  orderinfo = {},
}: Params) {
  const { data, ...loading } = useLoad(
    () => HomeApi.PromonDetail<PromotionActivityDetail>({ activity_id }),
    [activity_id],
  )
  useShellTitle(data.activity_title ?? orderinfo.activity_title)

  const act = useAction()
  const invite = useInvitation(activity_id)
  const goOn = (open: () => void) =>
    act(async () => {
      if (await askToTakePart(orderinfo.join_type)) open()
    })
  const seeIncome = () => goOn(() => NavigationService.navigate('PromontionDetail', { activity_id, activity_type }))
  const seeJobs = () => goOn(() => NavigationService.navigate('PromontionActivity', { activity_id }))

  const isForJobs = int(activity_type) === PromotionKind.jobs
  const isRunning = int(orderinfo.activity_status) === PromotionStatus.running
  return (
    <>
      <Page {...loading} skeleton={<NewsInfoPlaceholder />}>
        <RichTextView richText={data.activity_detail} />
      </Page>
      <DetailBar
        buttons={[
          { title: isForJobs ? '我的收益' : '收益详情', ground: color.orange, onPress: seeIncome },
          {
            title: isForJobs ? '活动职位' : '邀请新人',
            ground: isRunning ? undefined : color.btnBorderColor,
            onPress: !isRunning ? () => toast('活动未开始或已结束') : isForJobs ? seeJobs : invite,
          },
        ]}
      />
    </>
  )
}
