/*
 * Loads one recruitment notice by its id and shows its title, source and text, with a share button
 * floating above the page. The record that was loaded feeds both the page and the share. The share
 * builds one link and uses it twice: for the sheet and for the code on the poster.
 */
import { StyleSheet, View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { RichTextView } from '@/components/media/RichTextView'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ArticleSource, ArticleTitle, shownAuthor, type Headed } from './components/ArticleHead'

interface JobNoticeRecord extends Headed {
  id: Id
  title: string
  /** What a share says of it. */
  desc: string
  /** HTML. */
  content: string
  /**
   * The time shown on the page; a poster carries `publish_time` instead.
   */
  send_time: string
  publish_time: string
}

/** A notice of the recruitment line. */
export default function AdvnformationDetail({ id }: { id: Id }) {
  // The record is taken out, and the rest, with state and reload, goes to `Page` as it is.
  const { data: notice, ...loading } = useLoad(
    () => LocalInformationApi.recruitmentDetail<JobNoticeRecord>({ id }),
    [id],
  )

  // The button waits for 'ready' because `share` takes its id and title from the record. Before
  // that the link would end in `?id=undefined`.
  return (
    <View style={CommonStyles.container}>
      <Page {...loading} skeleton={<NewsInfoPlaceholder />} style={styles.page}>
        <ArticleTitle article={notice} title={notice.title} />
        <ArticleSource article={notice} time={notice.send_time} />
        <RichTextView richText={notice.content} />
      </Page>
      {loading.state === 'ready' && (
        <View style={styles.share}>
          <GuardedButton title={t('share')} uploadTo={() => share(id, notice)} />
        </View>
      )}
    </View>
  )
}

/** The website has it in a folder of its own, as a page that is called like that of an article. */
const PAGE = 'Views/MoxAdvertise/Page/AdvnformationDetail/InformationDetail'

/**
 * Two ids are at work. `jump_id` is the one the screen was opened with and goes into the token;
 * `id` is the record's own and goes into the link, so a record with id 12 gives a link ending in
 * `?id=12`.
 */
function share(jump_id: Id, notice: Partial<JobNoticeRecord>) {
  const { id, title, desc, platform_name, publish_time } = notice
  const linkUrl = `${PAGE}?id=${id}`
  openShareSheet({
    title,
    des: desc,
    linkUrl,
    share_module: ShareTitleKind.jobs,
    share_link_id: id,
    posterData: {
      type: PosterKind.news,
      typeSecond: 1,
      platform_name,
      title,
      publish_time,
      author: shownAuthor(notice),
      qrCodeKeywords: linkUrl,
    },
    tokenParameter: { jump_id, module_type: ShareTokenModule.news },
  })
}

/**
 * The button lies over the page, `SH(50)` from the bottom. The padding has to exceed that distance
 * plus the button's height, or the end of the text stays covered.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: SH(150) }, // for the button
  share: { position: 'absolute', bottom: SH(50), alignSelf: 'center' },
})
