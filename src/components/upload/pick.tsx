import { useEffect, useState } from 'react'
import { present } from '@/hooks/present'
import { toast } from '@/platform/overlays'
import { permissions } from '@/platform/permissions'
import { closesEarly, openPicker } from '@/platform/picker'
import type { PickedFile, PickSource, Wanted } from '@/platform/picker/types'
import { system } from '@/platform/system'
import { askPermission } from '../dialogs/askPermission'
import { ConfirmDialog } from '../dialogs/ConfirmDialog'
import { OptionSheet } from '../dialogs/OptionSheet'
import { PermissionPrompt, PermissionPromptKind } from '../dialogs/PermissionPrompt'

/** Opens the album or the camera. It never rejects: no pick, a refusal and a failure all give no files. */
async function pickFrom(source: PickSource, wanted: Wanted) {
  if (source === 'album') void explainAlbum()
  else if (!(await askPermission('camera'))) {
    toast('请到应用管理中开启摄像头权限')
    return []
  }
  // A question that the system draws: no waiting mark comes up before it is answered.
  const files = await present<PickedFile[]>((answer) => {
    openPicker(source, wanted).then(answer, (error) => {
      console.warn(error)
      answer([])
    })
    return closesEarly && <Copying cancel={() => answer([])} />
  }, [])
  return files.slice(0, wanted.most ?? 1)
}

/** Shown only once the album covers it, and so there when that closes. A film from a cloud can take minutes. */
function Copying({ cancel }: { cancel(): void }) {
  const [isCovered, setIsCovered] = useState(false)
  useEffect(() => {
    const late = setTimeout(() => setIsCovered(true), 1000)
    return () => clearTimeout(late)
  }, [])
  return <ConfirmDialog modalVisible={isCovered} hideCancelBtn title="正在读取…" sureText="取消" clickSure={cancel} />
}

/** The album sees to its permission itself; Android wants the reason shown as it opens. */
async function explainAlbum() {
  if (system === 'ios' || (await permissions.has('photos').catch(() => true))) return
  await present<void>((end) => {
    setTimeout(end, 500)
    return <PermissionPrompt modalVisible type={PermissionPromptKind.photos} clickCancel={end} />
  }, undefined)
}

const SOURCES: PickSource[] = ['album', 'camera']
const OPTIONS = { image: ['图库', '拍照', '取消'], video: ['视频库', '录像', '取消'] }

/** Lets the user choose between album and camera. The sheet stays until something is picked or it is closed. */
export const pick = (wanted: Wanted) =>
  present<PickedFile[]>(
    (answer) => (
      <OptionSheet
        modalVisible
        list={OPTIONS[wanted.kind].map((name, i) => ({ name, id: i + 1 }))}
        handleClickCancel={() => answer([])}
        handleClickOpt={async (option) => {
          if (!SOURCES[option]) return answer([])
          const files = await pickFrom(SOURCES[option], wanted)
          if (files.length) answer(files)
        }}
      />
    ),
    [],
  )
