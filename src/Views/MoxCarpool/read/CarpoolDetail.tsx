import { View } from 'react-native'
import { CarApi } from '@/api/CarApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { quietly } from '@/api/client/ApiClient'
import { DetailBar } from '@/components/bars/DetailBar'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { carpoolKinds } from '@/components/cards/CarpoolItemCard'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { BlocksPage } from '@/components/orders/OrderPage'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { color, CommonStyles } from '@/styles'
import { TakedownModule } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { PostContent, PostRoute, type PostRecord } from '../components/PostContent'
import { PostHead } from '../components/PostHead'

/** Somebody's post, and the two ways to its author. `type` is its `CarpoolKind`. */
export default function CarpoolDetail({ id, type }: { id: Id; type: Id }) {
  const { data, ...loading } = useLoad(() => CarpoolApi.publishInfo<PostRecord>({ id }), [id], {
    onReturn: true,
    showsRefusal: true,
  })
  const post = { ...data, type: int(type) || int(data.type) }
  const isSignedIn = useIsSignedIn()
  const act = useAction()

  const remember = () => void quietly(() => CarApi.addRecentContact({ publish_id: id }))
  const chat = () =>
    act(async () => {
      if (!(await askLogin())) return
      const customData = { ...post, showType: 1 }
      const answer = await openChat({ fromType: ChatFromType.carpool, id, customData, infoShow: true })
      if (answer.code === 200) remember()
      return answer
    })
  function call() {
    playReallyCall(post.phone)
    if (isSignedIn) remember()
  }

  return (
    <View style={CommonStyles.container}>
      <PostHead navTitle={carpoolKinds.get(post.type)?.name}>{post.title}</PostHead>
      <BlocksPage {...loading}>
        <PostContent post={post} />
        <PostRoute title="路线" post={post} />
      </BlocksPage>
      {loading.state === 'ready' && (
        <DetailBar
          buttons={[
            { title: '在线咨询', ground: color.orange, onPress: chat },
            { title: '拨打电话', onPress: call },
          ]}
        />
      )}
      <TakedownButton id={id} module_type={TakedownModule.carpool} />
    </View>
  )
}
