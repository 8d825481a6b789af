/*
 * Draws the upload components, each with its own state, so that an uploaded picture comes back
 * through a callback and is shown at once. The single fields keep an address or a small record
 * here, while UploadForm leaves its lists to useEditForm and sends them as user feedback. Its
 * extra buttons draw the fields anew or tell the test server what to do with a coming upload.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { CommonApi } from '@/api/CommonApi'
import { UploadApi } from '@/api/UploadApi'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Icon, Photo } from '@/components/media/Picture'
import { VideoThumbnail } from '@/components/media/VideoThumbnail'
import { CardSide as Side, IdentitySides as Sides } from '@/components/upload/CardSide'
import { ImageUploader as OnePicture } from '@/components/upload/ImageUploader'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { PortraitUploader as Portrait } from '@/components/upload/PortraitUploader'
import { Licences, VehiclePhotos } from '@/components/upload/VehiclePictures'
import { VideoUploader, type VideoEntry } from '@/components/upload/VideoUploader'
import { AppConfig } from '@/config/AppConfig'
import { useEditForm } from '@/hooks/useEditForm'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

export function ImageUploader() {
  // Undefined until the first upload, which is why the icon is drawn first; the uploader stays in
  // place, so the picture can be replaced.
  const [avatar, setAvatar] = useState<string>()
  return (
    <View style={styles.page}>
      <View style={styles.avatar}>
        {avatar ? <Photo uri={avatar} style={styles.avatar} /> : <Icon picture="/home/upload_img.png" width={160} />}
        <OnePicture is_water="2" imageAdd={setAvatar} />
      </View>
    </View>
  )
}

export function PortraitUploader() {
  const [face, setFace] = useState<string>()
  return <Portrait uri={face} imageAdd={setFace} />
}

/** Two of a licence, one of them with its photo. */
export function CardSide() {
  const [back, setBack] = useState('')
  const [front, setFront] = useState(location.origin + photo('风景', 1))
  return (
    <View style={[styles.page, styles.row]}>
      <Side uri={front} blank="/MoxCarpool/cardFont.png" caption="点击添加驾驶证正面照片" imageAdd={setFront} />
      <Side uri={back} blank="/MoxCarpool/cardBack.png" caption="点击添加驾驶证反面照片" imageAdd={setBack} />
    </View>
  )
}

export function IdentitySides() {
  // A change brings only the side that was altered. setForm replaces the whole object, so the
  // spread is what keeps the other side.
  const [form, setForm] = useState({ positive_card: '', reverse_card: location.origin + photo('身份证国徽面', 1) })
  return (
    <View style={styles.page}>
      <Sides form={form} change={(side) => setForm({ ...form, ...side })} />
    </View>
  )
}

/** All that a driver shows of themselves and the vehicle. */
export function VehiclePictures() {
  const [pictures, setPictures] = useState({ pic1: location.origin + photo('风景', 1) })
  // Both groups write to this one record, so their keys must differ. Adding pic2, for example,
  // leaves pic1 as it was.
  const change = (picture: object) => setPictures({ ...pictures, ...picture })
  return (
    <View style={styles.page}>
      <Licences pictures={pictures} change={change} />
      <VehiclePhotos pictures={pictures} change={change} />
    </View>
  )
}

/**
 * `fate` is laid beside the path in one body, such as the path with drop: true. It concerns a
 * request still to come, so press the button before choosing a file.
 */
const befall = (path: string, fate: object) =>
  fetch(`${AppConfig.BASE_URL}/test/next`, { method: 'POST', body: JSON.stringify({ path, ...fate }) })

/** Drawn anew, the fields show what the form holds, as those of an edited record do. */
export function UploadForm() {
  // Used only as the page's key: another number makes React discard the fields and mount new ones.
  // The form survives, because the hook's state belongs to this component, above that key.
  const [drawing, setDrawing] = useState(0)
  // The casts give the empty lists their element types, which TypeScript can't tell from [] alone.
  const { form, pictures, videos, submit } = useEditForm({
    empty: { imageList: [] as string[], videoList: [] as VideoEntry[] },
    // Pictures a and b are sent as "a,b". Only the first video's path goes along, in keeping with
    // the uploader's maxLength of 1; without a video feedback_content is undefined.
    save: ({ imageList, videoList }) =>
      CommonApi.addUserFeedback({ feedback_content: videoList[0]?.file_path, feedback_pic: imageList.join(',') }),
    after: ({ msg }) => toast(msg),
  })
  // The keys are the button titles, shown in this order.
  const trials = {
    重新显示: () => setDrawing(drawing + 1),
    下一张图片失败: () => befall(UploadApi.uploadImgFile.path, { drop: true }),
    下一个视频很慢: () => befall(UploadApi.uploadVideo.path, { delay: 20_000 }),
  }

  // The thumbnails are drawn from the form's own list, so they show what would be submitted. They
  // expect the cover as video_cover_pic, which the form calls video_pic.
  return (
    <View key={drawing} style={styles.page}>
      <MultiImageUploader numShow {...pictures('imageList')} />
      <VideoUploader numShow maxLength={1} {...videos('videoList')} />
      {form.videoList.map(({ file_path, video_pic }) => (
        <VideoThumbnail key={file_path} videoItem={{ file_path, video_cover_pic: video_pic }} videoWidth={196} />
      ))}
      <GuardedButton title="提交" uploadTo={submit} />
      <View style={styles.row}>
        {Object.entries(trials).map(([title, run]) => (
          <Pressable key={title} role="button" hitSlop={12} onPress={run}>
            <Text style={look.link}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

/**
 * The radius is half the side, 80 of 160, and the hidden overflow cuts what lies inside to that
 * circle.
 */
const styles = StyleSheet.create({
  page: { gap: SW(40), padding: SW(30), backgroundColor: color.white },
  avatar: { width: SW(160), height: SW(160), borderRadius: SW(80), overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
})
