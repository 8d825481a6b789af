/*
 * Collects a tip for the news (title, description, videos and pictures), sends it and tells the
 * outcome. useEditForm holds the values and hands them to `save`, which sends them and waits until
 * the reader has closed the dialog. Its result tells a taken tip from one that was not, and
 * `after` leaves the page.
 */
import { StyleSheet } from 'react-native'
import { quietly, refusalOf, tellFailure } from '@/api/client/ApiClient'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Text } from '@/components/basics/Text'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { Icon } from '@/components/media/Picture'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { VideoUploader, type VideoEntry } from '@/components/upload/VideoUploader'
import { present } from '@/hooks/present'
import { useEditForm } from '@/hooks/useEditForm'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

/**
 * The casts give the empty lists their element types. `typeof EMPTY` is also what sendTipOff
 * accepts, so a field added here is sent along with the texts unless it is taken out there.
 */
const EMPTY = { tipOff_name: '', tipOff_desc: '', videos: [] as VideoEntry[], pictures: [] as string[] }

/** Tells the editors of the news what has happened. */
export default function BrokeNews() {
  const editing = useEditForm({
    empty: EMPTY,
    async save(form) {
      const answer = await quietly(() => sendTipOff(form))
      const isTaken = answer?.code === 200
      const reason = refusalOf(answer)
      // Awaiting the dialog keeps `save` from returning while the outcome is still being read. The
      // reason is compared with undefined, so an empty one still counts as a refusal and opens the
      // dialog. An answer with neither code 200 nor a reason goes to tellFailure.
      if (isTaken || reason !== undefined) await tellOutcome(isTaken, reason)
      else tellFailure(answer)
      // Gives `false` for a tip that was not taken, and otherwise the answer itself.
      return isTaken && answer
    },
    after: (_, leave) => leave(),
  })

  return (
    <FormPage editing={editing} title="发布">
      <TextRow title="爆料标题：" placeholder="必填" {...editing.typed('tipOff_name')} />
      <TextPanel title="详细描述：" placeholder="" {...editing.typed('tipOff_desc')} />
      <FormPart title="视频：">
        <VideoUploader {...editing.videos('videos')} />
      </FormPart>
      <FormPart title="图片描述：">
        <MultiImageUploader {...editing.pictures('pictures')} />
      </FormPart>
    </FormPage>
  )
}

/**
 * The server gets each list as one string: the paths `a.mp4` and `b.mp4` become `a.mp4,b.mp4`, and
 * an empty list becomes an empty string. A path must not contain a comma, or it could not be told
 * from two.
 */
const sendTipOff = ({ videos, pictures, ...texts }: typeof EMPTY) =>
  LocalInformationApi.addTipOff({
    ...texts,
    tipOff_videos: videos.map(({ file_path }) => file_path).join(','),
    tipOff_pics: pictures.join(','),
  })

/**
 * Confirming and cancelling both call `close`, so `save` goes on whichever way the dialog is left.
 * The reason is shown only for a tip that was not taken.
 */
const tellOutcome = (isTaken: boolean, reason?: string) =>
  present<void>(
    (close) => (
      <ConfirmDialog
        modalVisible
        name={isTaken ? '感谢您的爆料，如果有需要工作人员会与您进一步沟通！' : '提交失败！'}
        customMsg
        hideCancelBtn
        sureText="确定"
        clickSure={close}
        clickCancel={close}
      >
        <Icon
          picture={`/LocalInformation/${isTaken ? 'success' : 'fail'}.png`}
          width={92}
          height={102}
          style={styles.sign}
        />
        {!isTaken && <Text style={[look.secondary, styles.reason]}>{reason}</Text>}
      </ConfirmDialog>
    ),
    undefined,
  )

const styles = StyleSheet.create({
  sign: { alignSelf: 'center', marginBottom: SH(24) },
  reason: { marginBottom: SH(16), paddingHorizontal: SW(20), textAlign: 'center' },
})
