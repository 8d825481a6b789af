import { clipboard } from '../platform/clipboard'
import { links } from '../platform/links'
import { toast } from '../platform/overlays'

export function callPhone(number?: string, withoutNumber = '未设置联系方式') {
  if (number) links.open(`tel:${number}`).catch(() => toast('无法拨打电话'))
  else toast(withoutNumber)
}

export async function copyText(text = '') {
  await clipboard.write(text)
  toast('复制成功')
}
