import { answerOf, tellFailure } from '@/api/client/ApiClient'
import { CarApi } from '@/api/CarApi'
import { carpoolKinds } from '@/components/cards/CarpoolItemCard'
import { proveName } from '@/components/dialogs/proveName'
import { useKindMenu } from '@/components/dialogs/useKindMenu'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { usePublishButton } from '@/hooks/usePublishButton'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { CarpoolKind } from '@/utils/numberings'
import { kindsFor, type CarpoolIdentity } from '../codes'

const PICTURES = new Map<number, string>([
  [CarpoolKind.seats, 'carLookingPeople'],
  [CarpoolKind.ride, 'peopleLookingCar'],
  [CarpoolKind.lorry, 'carSearch'],
  [CarpoolKind.load, 'freightCarSearch'],
])

const toChoose = (type: number) => ({
  type,
  name: carpoolKinds.get(type)!.name,
  chosen: `/MoxCarpool/${PICTURES.get(type)}Select.png`,
  other: `/MoxCarpool/${PICTURES.get(type)}No.png`,
})

/**
 * Gives `publish`, which leads to the form of a new post: whoever has proved their name chooses among the kinds that are
 * open to them. The publish item of the bottom bar begins it, too.
 */
export function usePublishRide() {
  const act = useAction()
  const { isOnTop } = useScreen()
  const askKind = useKindMenu()

  const publish = () =>
    act(async () => {
      if (!(await askLogin())) return
      const asked = answerOf(CarApi.UserIdentity<CarpoolIdentity | null>())
      if (!(await proveName('发布信息需要实名认证可发布，现在去实名认证吗？'))) return
      const answer = await asked
      if (answer?.code !== 200) return tellFailure(answer)
      const type = isOnTop() && (await askKind(kindsFor(answer.data ?? {}).map(toChoose)))
      if (type && isOnTop()) NavigationService.navigate('CarpoolUpload', { type })
    })
  usePublishButton(publish)
  return publish
}
