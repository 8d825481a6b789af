import { StyleSheet } from 'react-native'
import { DeliverApi } from '@/api/DeliverApi'
import { COURIERS_RULES } from '@/components/agreement/agreements'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { Ground, Icon } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

const { navigate } = NavigationService

/** The steps by their number, which is also the `status` in which each is the next to be done. */
const Step = { rules: 1, application: 2, exam: 3, review: 4 } as const

const loadProgress = () => DeliverApi.getSettlementProcessInfo<{ status: Id }>()

/** How far somebody has come on the way to being a courier, and what leads on. */
export default function ApplyForResidence() {
  const progress = useLoad(loadProgress, [], { onReturn: true })
  const status = int(progress.data.status)
  const act = useAction()
  const { isOnTop } = useScreen()

  const readRules = () =>
    navigate('NoticeIssue', {
      type: COURIERS_RULES,
      name: '熟悉规则',
      changeAgreement: (isAgree) => isAgree && act(() => DeliverApi.addFamiliarRuleLog(), progress.reload),
    })
  const inTurn = (step: number, open: (status: number) => void) => () =>
    act(async () => {
      // Whoever comes from the step before may be faster than the news of it.
      const news = status >= step && !progress.isReloading ? undefined : await loadProgress()
      if (news && news.code !== 200) return news
      const now = news ? int(news.data?.status) : status
      if (!(now >= step)) toast('请先完成第上一步')
      else if (isOnTop()) open(now)
    })

  const steps = [
    { step: Step.rules, title: '第一步     熟悉规则', open: readRules },
    {
      step: Step.application,
      title: '第二步     提交资料',
      open: inTurn(Step.application, (now) =>
        now === Step.application ? navigate('TdSubmitApply') : navigate('TakeDeliveryApplyInfo'),
      ),
    },
    { step: Step.exam, title: '第三步     开始考试', open: inTurn(Step.exam, () => navigate('TdTestList')) },
    { step: Step.review, title: '第四步     等待审核' },
  ]

  return (
    <Page
      {...progress}
      skeleton={steps.map(({ step }) => (
        <ImgContent key={step} {...CARD} />
      ))}
      style={styles.page}
    >
      <Text role="heading" style={look.heading}>
        {t('SettlementProcess')}
      </Text>
      {steps.map(({ step, title, open }) => (
        <Pressable key={step} role={open && 'button'} disabled={!open} style={styles.step} onPress={open}>
          <Ground picture={`/MoxTakeDelivery/Apply/step_${step}.png`} />
          <Text style={styles.title}>{title}</Text>
          {status > step && <Icon picture="/MoxTakeDelivery/Apply/finish.png" width={44} aria-label="已完成" />}
        </Pressable>
      ))}
    </Page>
  )
}

const CARD = { width: 690, height: 140 }

const styles = StyleSheet.create({
  page: { gap: SH(30), padding: SW(30) },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: SW(CARD.height),
    paddingHorizontal: SW(40),
  },
  title: { fontSize: ST(32), fontWeight: '700', color: color.white },
})
