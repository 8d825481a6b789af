/*
 * Lets an authority account write a release or change one, in a single form. An id above zero
 * loads the stored record into it, while any other id starts with empty fields. The record's one
 * cover string becomes a list for the uploader and is turned back on saving, when the form goes to
 * the function from `usePublish`. That function asks for the sign-in and chooses between adding
 * and editing. A lost answer gets a message of its own, as the user may then simply press again.
 */
import { StyleSheet } from 'react-native'
import { isLost, quietly, tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { DetailBlocks } from '@/components/forms/DetailBlocks'
import { FormPart } from '@/components/forms/FormPart'
import { TextRow } from '@/components/forms/TextRow'
import type { DetailBlock } from '@/components/media/DetailBlockItem'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { VideoUploader } from '@/components/upload/VideoUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { alert } from '@/platform/overlays'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { useSignIn } from './account'
import { NEW, type Release } from './Release'
import { usePublish } from './usePublish'

/**
 * Both the start of a new release and what closing the video writes, so that the video and its
 * cover are reset together.
 */
const NO_VIDEO = { information_video: '', video_pic: '' }
/** Of an edited release: what its record doesn't tell isn't sent either, and so stays as it is. */
const UNKNOWN_VIDEO: Partial<typeof NO_VIDEO> = { information_video: undefined, video_pic: undefined }

/** An authority account writes a release, or changes one. */
export default function AuthorityRelease({ id = NEW }: { id?: Id }) {
  // NEW (-1) and 0 alike count as new and load nothing. `usePublish` draws the same line with
  // `int(id) > 0`; if the two differed, a form filled from a record could be added as a second
  // release.
  const isNew = !(int(id) > 0)
  const publish = usePublish(id)
  const { data: platform } = useLoad(
    () => quietly(() => CommonApi.getUserPlatfromInfo<{ platform_name?: string }>()),
    [],
  )
  const editing = useEditForm(
    {
      empty: {
        information_name: '',
        cover: [] as string[],
        ...(isNew ? NO_VIDEO : UNKNOWN_VIDEO),
        information_detail: [] as DetailBlock[],
        is_review: 1 as Id,
      },
      load: isNew ? undefined : () => LocalInformationApi.governmentNoticeMagDetail<Release>({ id }),
      // An `information_pic` of 'a.jpg' becomes the cover list ['a.jpg'], and a missing one
      // becomes [], whose length of 0 the second rule turns down. The other fields pass through as
      // they came.
      toForm: ({ information_pic, information_detail, ...release }) => ({
        ...release,
        cover: information_pic ? [information_pic] : [],
        information_detail: listOf(information_detail),
      }),
      rules: [
        [({ information_name }) => information_name, '请填写标题'],
        [({ cover }) => cover.length, '请上传封面'],
      ],
      // The way back from `toForm`: ['a.jpg'] is sent as 'a.jpg', and `cover` itself is left out.
      // From an empty list `information_pic` would be undefined, which the rule on the cover's
      // length is there to prevent.
      save: ({ cover: [information_pic], ...release }) => publish({ ...release, information_pic }),
      // The promise in this text rests on `usePublish`, which remembers the cover of an addition
      // whose answer was lost and looks for it among the newest ten releases before adding again.
      // That memory is a ref, so it lasts as long as this page stays mounted.
      otherwise: (answer) =>
        isLost(answer)
          ? alert('温馨提示', '网络不给力，没有收到结果。\n请再次点击“发布”，不会重复发布。')
          : tellFailure(answer),
    },
    [id],
  )
  const { form, change, typed, pictures, submit } = editing
  const signIn = useSignIn()
  // Named as the uploader's entries need them. Either of the two is enough for one entry in its
  // list; with neither, the list is empty.
  const { information_video: file_path, video_pic = '' } = form

  return (
    <Page {...editing} retry={signIn} skeleton={<FormPlaceholder />} style={styles.page}>
      <Text style={[look.secondary, styles.tip]}>
        <Text style={styles.bold}>{t('tips')}：</Text>
        您的信息将发布在{platform.platform_name}
      </Text>
      <TextRow title="标题：" placeholder="必填" {...typed('information_name')} />
      <FormPart title="封面：" hint="格式为jpg、jpeg、png、gif，最大不能超过500K">
        <MultiImageUploader maxLength={1} {...pictures('cover')} />
      </FormPart>
      <FormPart title="视频：" hint="不超过20M">
        <VideoUploader
          maxLength={1}
          videoList={file_path || video_pic ? [{ file_path, video_pic }] : []}
          videoAdd={(information_video, video_pic) => change({ information_video, video_pic })}
          closeVideo={() => change(NO_VIDEO)}
        />
      </FormPart>
      <DetailBlocks
        blocks={form.information_detail}
        maxLength={50_000}
        change={(to) => change(({ information_detail }) => ({ information_detail: to(information_detail) }))}
      />
      <GuardedButton title="发布" uploadTo={submit} />
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30), paddingBottom: SH(60) },
  tip: { paddingVertical: SH(20) },
  bold: { fontWeight: '700' },
})
