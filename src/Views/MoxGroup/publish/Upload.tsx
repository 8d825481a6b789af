/*
 * The form for publishing a circle post: topics, text, either pictures or one video, and a place.
 * `useEditForm` holds all of it except the place, which comes from the store because another
 * screen chooses it. On submit the form is turned into the fields of the request, and after
 * success other screens are notified before this one closes. The topics load separately, so their
 * failure shows a retry in that part while the rest stays usable.
 */
import { StyleSheet, View } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { Chip, Chips } from '@/components/forms/Chip'
import { FormFieldTitle } from '@/components/forms/FormFieldTitle'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { RowButton } from '@/components/forms/RowButton'
import { TextAreaField } from '@/components/forms/TextAreaField'
import { Icon } from '@/components/media/Picture'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { VideoUploader, type VideoEntry } from '@/components/upload/VideoUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useRows } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import type { CircleTopic } from '../components/CircleTopic'

/**
 * Part of the empty form, and also passed along with either choice of `uploadType`. `save` sends
 * both lists whatever the type is, so media left from the other type would go out with the post.
 */
const NO_MEDIA = { imgPic: [] as string[], videoPic: [] as VideoEntry[] }

export default function Upload() {
  // Without topics the whole part is left out, unless the load has failed: then it stays to offer
  // the retry.
  const { data: topics, state, reload } = useRows(() => GroupApi.hotTopicList<CircleTopic[]>(), [])
  // Subscribed to the store, so a choice made in `LocationSelect` appears here without a callback.
  // It is `undefined` when the post is to show no place.
  const place = usePlace()
  // `text` is the type before any choice. It has no radio of its own, so at first neither radio is
  // selected and no uploader is shown.
  const { form, typed, choice, pictures, videos, submit } = useEditForm({
    empty: { chosen: [] as Id[], text: '', uploadType: 'text' as 'text' | 'video' | 'pictures', ...NO_MEDIA },
    // Topic ids and picture paths go out as comma-separated text, videos as a list of objects in
    // which `file_path` is renamed to `path`. The ids follow the order of the topic list and not
    // that of the presses: with topics 3 and 7 on the page, pressing 7 and then 3 sends `3,7`. A
    // chosen id that is not among the loaded topics is left out.
    save: ({ chosen, text, imgPic, videoPic }) =>
      orSeePosted(
        GroupApi.addHotTopic({
          id: among(topics, chosen, 'id').join(','),
          content: text,
          discuss_pics: imgPic.join(','),
          discuss_videos: videoPic.map(({ file_path, video_pic }) => ({ path: file_path, video_pic })),
          publish_address: place ?? '',
        }),
        'MyTidings',
      ),
    // Runs once the post is saved. The event goes out before `leave`, so screens that listen for
    // it learn of the new post while the form closes.
    after(_, leave) {
      toast('发布成功')
      emitEvent(AppEvents.UPDATE_PAGE)
      leave()
    },
  })
  const { chosen, uploadType } = form
  // The names of the chosen topics replace the prompt of the text field. They are only a hint:
  // `content` carries just what the user typed, and the topics are sent by id. With none chosen
  // the joined text is empty and falsy, hence `||` and not `??`.
  const hint = among(topics, chosen, 'topic_name').join('') || '请输入动态内容#话题内容#'

  return (
    <Page style={styles.page}>
      {(topics.length > 0 || state === 'failed') && (
        <View style={styles.part}>
          <FormFieldTitle title="热门话题：" />
          {state === 'failed' && <FailedView isSmall retry={reload} />}
          <Chips>
            {topics.map((topic) => (
              <Chip key={topic.id} label={topic.topic_name} {...choice('chosen', topic.id)} />
            ))}
          </Chips>
        </View>
      )}
      <FormFieldTitle title="动态内容：" />
      <View style={styles.panel}>
        <TextAreaField title={hint} {...typed('text')} />
      </View>
      <FormRow title="发布类型：">
        <Radios>
          <Radio label="视频" {...choice('uploadType', 'video', NO_MEDIA)} />
          <Radio label="图片" {...choice('uploadType', 'pictures', NO_MEDIA)} />
        </Radios>
      </FormRow>
      {uploadType === 'video' && (
        <View style={styles.part}>
          <FormFieldTitle title="视频：" titlePoint="不超过20M" />
          <VideoUploader numShow maxLength={1} {...videos('videoPic')} />
        </View>
      )}
      {uploadType === 'pictures' && (
        <View style={styles.part}>
          <FormFieldTitle title="图片描述：" titlePoint="不超过10M" />
          <MultiImageUploader numShow is_water="2" {...pictures('imgPic')} />
        </View>
      )}
      <FormRow title="发布位置：">
        <RowButton
          aria-label={place || '选择位置'}
          style={styles.place}
          onPress={() => NavigationService.navigate('LocationSelect')}
        >
          <Icon picture="/zorGroup/addressGray.png" width={30} />
          <Text numberOfLines={1} style={look.secondary}>
            {place ?? '选择位置'}
          </Text>
        </RowButton>
      </FormRow>
      <Text style={[look.hint, styles.notice]}>
        * 温馨提示：Ovani圈儿禁止发布广告信息，感谢您给Ovani圈儿一个良好的环境。
      </Text>
      <GuardedButton title={t('upload')} uploadTo={submit} />
    </Page>
  )
}

/** In the order of the list. */
const among = (topics: CircleTopic[], chosen: Id[], field: 'id' | 'topic_name') =>
  topics.filter(({ id }) => chosen.includes(id)).map((topic) => topic[field])

/** The place that the user has chosen, else the street they are in. None if the post is to show no place. */
const usePlace = () =>
  useAppState(({ EventReducer: { moxGroup, addressInfo } }) =>
    isOne(moxGroup.showAddress) ? moxGroup.saveAddress || addressInfo.street || '' : undefined,
  )

/**
 * `notice` comes after `look.hint` in the style array, so its orange wins over the hint's colour.
 * `panel` gives the text field a fixed height.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30), paddingBottom: SH(60) },
  part: { ...CommonStyles.borderLine_1px, paddingBottom: SH(24) },
  panel: {
    height: SH(260),
    marginBottom: SH(12),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: SW(10) },
  notice: { marginTop: SH(24), marginBottom: SH(60), color: color.orange },
})
