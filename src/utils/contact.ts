import { clipboard } from '@/platform/clipboard'
import { links } from '@/platform/links'
import { alert, toast } from '@/platform/overlays'
import type { Id } from './values'

export function callPhone(number?: Id, withoutNumber = '未设置联系方式') {
  if (number) links.open(`tel:${number}`).catch(() => alert('提示', `您的设备不支持该功能，请手动拨打 ${number}`))
  else toast(withoutNumber)
}

/** The server has fields without a text, too. */
export async function copyText(text?: string | null) {
  if (!text) return toast('没有可复制的内容')
  await clipboard.write(text).then(
    () => toast('复制成功'),
    () => toast('复制失败'),
  )
}

/** For whoever needn't know all of it. */
export const maskedPhone = (phone?: Id | null) => String(phone ?? '').replace(/(\d{3})\d{4}(\d{4})/, '$1****$2')

/** Hides the last four digits in a row. */
export const maskedPlate = (plate?: Id | null) => String(plate ?? '').replace(/(.*)\d{4}/, '$1****')
