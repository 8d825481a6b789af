import { askFor, type Asker } from '@/router/screens'
import { confirm } from '../dialogs/confirm'

/** After a failure: what was just taken with the camera exists nowhere else. */
export const askUploadAgain = (screen: Asker) =>
  askFor(screen, () => confirm('上传失败，是否重新上传？', { cancleText: '取消', sureText: '重试' }))
