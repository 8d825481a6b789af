/*
 * Lists sample link records as rows and sends the pressed one through jumpDirection. It then shows
 * on that row whether the callback was called, which tells a link that went through from one that
 * was stopped on the way.
 */
import { useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { sampleUser } from '../server/region/users'
import { Text } from '@/components/basics/Text'
import { jumpDirection, type JumpRecord } from '@/components/links/LinkDispatcher'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { AppEvents, onEvent } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'

/**
 * The keys are both the row titles and the way `jump` finds its record. Ids come as strings and as
 * numbers, as with order_type '1' and 2, so that both forms are tried.
 */
const records: Record<string, JumpRecord> = {
  职位详情: { jump_id: '66', detail_id: 2001 },
  网页广告: { jump_id: 168, jump_url: 'https://ovani.example/', id: 2601, ad_click_type: 2 },
  未开通的广告: { jump_id: 95, is_jump: 2, id: 2602, ad_click_type: 1 },
  没有目标: { jump_id: '' },
  已停用的目标: { jump_id: 54 },
  新版才有的目标: { jump_id: 34 },
  买家的订单: { jump_id: 214, detail_id: 7, order_type: '1' },
  卖家的订单: { jump_id: 214, detail_id: 7, order_type: 2 },
  中介入驻: { jump_id: 110 },
  发布兼职: { jump_id: 92 },
  企业入驻: { jump_id: 94 },
  商铺入驻: { jump_id: 141 },
  到家入驻: { jump_id: 124 },
  已入驻到家: { jump_id: 124, is_family: 1 },
  进行中的招聘会: { jump_id: 83, detail_id: 4501 },
  预定中的招聘会: { jump_id: 83, detail_id: 4502 },
  已结束的招聘会: { jump_id: 83, detail_id: 4503 },
  给求职者的消息: { jump_id: -1, detail_id: 6002, collect_user_id: String(sampleUser('jobSeeker').id) },
}

/** Links as the server sends them. The last one pressed tells whether it has called `done`. */
export function JumpRecords() {
  const [last, setLast] = useState<{ name: string; outcome: string }>()
  // Answers the prompt event, which has no other listener in this component. The value onEvent
  // returns serves as the cleanup on unmount.
  useLayoutEffect(() => onEvent(AppEvents.Display_prompt, () => toast('当前平台未开通此功能')), [])

  async function jump(name: string) {
    // Stays "stopped" unless the callback runs before the awaited call ends; a later call would
    // change this variable but not the row.
    let outcome = 'stopped'
    // Clears the earlier result first, so that it can't be taken for the new one while the jump is
    // under way.
    setLast(undefined)
    await jumpDirection(records[name], () => (outcome = 'done'))
    setLast({ name, outcome })
  }

  // At most one row shows an outcome, the one whose name was pressed last. It is positioned
  // absolutely, so its coming and going does not shift the rows.
  return Object.entries(records).map(([name, record]) => (
    <Pressable key={name} role="button" style={styles.row} onPress={() => void jump(name)}>
      <Text style={look.secondary}>{name}</Text>
      <Text style={look.hint}>{JSON.stringify(record)}</Text>
      {last?.name === name && (
        <Text testID="outcome" style={[look.hint, styles.outcome]}>
          {last.outcome}
        </Text>
      )}
    </Pressable>
  ))
}

const styles = StyleSheet.create({
  row: { marginBottom: 1, paddingHorizontal: SW(30), paddingVertical: SW(16), backgroundColor: color.white },
  outcome: { position: 'absolute', top: SW(16), right: SW(30), color: color.themeColor },
})
