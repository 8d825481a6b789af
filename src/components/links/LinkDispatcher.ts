import { answerOf, tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { askLogin } from '@/hooks/askLogin'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { Storage } from '@/utils/Storage'
import { int } from '@/utils/values'
import { FLOW_IDS, JumpTable, LOGIN_IDS, type JumpRecord } from './JumpTable'

export type { JumpRecord }

const CLOSED = 2

/**
 * Opens what a link of the server stands for; it never rejects. `done` is left out when the user is turned away or the
 * server can't be reached.
 */
export async function jumpDirection(record: JumpRecord, done?: () => void) {
  countClick(record)
  if (int(record.is_jump) === CLOSED) return emitEvent(AppEvents.Display_prompt)
  const id = Number(record.jump_id ?? NaN)
  if (id === 0) return
  // A change of platform asks whether the module that the user came from is open there.
  Storage.save('HomeModule', record.jump_id)?.catch(console.warn)
  if (LOGIN_IDS.includes(id) && !(await askLogin())) return

  const isThrough = await answerOf(openTarget(id, record))
  if (isThrough === undefined) tellFailure()
  if (isThrough) done?.()
}

function countClick({ ad_click_type, id }: JumpRecord) {
  if (int(ad_click_type) === 1) void answerOf(CommonApi.addAdClickNum({ id }))
  if (int(ad_click_type) === 2) void answerOf(CommonApi.addFixAdClickNum({ id }))
}

async function openTarget(id: number, record: JumpRecord) {
  const flow = FLOW_IDS.find((one) => one === id)
  if (flow) {
    const { jumpFlows } = await import('./jumpFlows') // keeps their lines' operations out of the start
    return (await jumpFlows[flow](record)) !== false
  }
  const [known, route, params] = JumpTable(record).find(([ids]) => ids.includes(id)) ?? []
  if (route) NavigationService.open(route, params)
  if (!known) {
    console.warn('Unknown jump_id', record.jump_id)
    toast('请前往新版APP体验')
  }
  return true
}
