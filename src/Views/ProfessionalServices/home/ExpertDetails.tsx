/*
 * Loads one expert and shows the card, the rich text and a bar to ask, share or collect. The
 * loaded page is the shared state: `Page` draws its progress, `useCollect` works on it, and the
 * card and the bar wait until it is ready. Sharing passes the same record to the share sheet,
 * reshaped for a link and a poster.
 */
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { BarSign, CollectSign, DetailBar } from '@/components/bars/DetailBar'
import { DetailSkeleton } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { ProServiceType, ShareTitleKind, ShareTokenModule, TakedownModule } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ExpertCard, type ExpertItem } from '../components/ExpertCard'
import { RichSection } from '../components/RichSection'
import { useCollect } from '../components/useCollect'

/**
 * Sent both when the expert is collected and in the custom data of the chat.
 */
const service_type = ProServiceType.expert

interface Expert extends ExpertItem {
  /** A rich text. */
  expert_detail: string
  /** The same in plain words. */
  content: string
  /**
   * Read by the collect sign in the bar.
   */
  is_collect: Id
}

/** Somebody of the think tank, and the way to ask them. */
export default function ExpertDetails({ id }: { id: Id }) {
  const page = useLoad(() => ProfessionalServicesApi.getExpertInfo<Expert>({ id }), [id], {
    onReturn: true,
    showsRefusal: true,
  })
  // Until the load is done the fields may be missing, which is why the card and the bar, both
  // drawn outside `Page`, check `isReady`.
  const expert = page.data
  const isReady = page.state === 'ready'
  const act = useAction()
  // The hook gets the page itself rather than the value of `is_collect`. The sign below reads the
  // flag from the data of that same page, so the two must stay on one object.
  const collect = useCollect(page, service_type, id)
  // The expert's own `id` names whom to talk to, and `act` runs the opening of the chat.
  const chat = () =>
    act(() =>
      openChat({
        id,
        fromType: ChatFromType.professionalService,
        customData: { service_type, type: 2, autoSendMsg: false },
      }),
    )

  return (
    <View style={CommonStyles.container}>
      {isReady && (
        <View style={styles.head}>
          <ExpertCard content={expert} />
        </View>
      )}
      <Page {...page} skeleton={<DetailSkeleton />}>
        <RichSection title="详情介绍" richText={expert.expert_detail} />
      </Page>
      {isReady && (
        <DetailBar buttons={[{ title: '在线咨询', onPress: chat }]}>
          <BarSign title={t('share')} picture="/zorGroup/share.png" onPress={() => share(id, expert)} />
          <CollectSign is_collect={expert.is_collect} onPress={collect} />
        </DetailBar>
      )}
      <TakedownButton id={id} module_type={TakedownModule.expert} />
    </View>
  )
}

/**
 * The plain `content` is taken out by name and reaches the poster under the key `expert_detail`,
 * so the poster does not get the rich text that the record holds under that key. The record is
 * partial here, so a field that is absent is passed on as undefined.
 */
function share(id: Id, { content, ...expert }: Partial<Expert>) {
  const { expert_name, expert_cover, employment_name, major_name } = expert
  const linkUrl = SharePaths.getPath(6, { id })
  openShareSheet({
    title: expert_name,
    des: major_name,
    imgPath: expert_cover,
    linkUrl,
    share_module: ShareTitleKind.expert,
    tokenParameter: { jump_id: id, module_type: ShareTokenModule.expert },
    posterData: {
      type: PosterKind.professional,
      typeSecond: 2,
      expert_name,
      expert_cover,
      employment_name,
      major_name,
      expert_detail: content,
    },
  })
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: SW(10) }, // with the card's own padding this is the page's margin
})
