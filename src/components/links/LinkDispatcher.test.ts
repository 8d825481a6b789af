import { Storage } from '@/utils/Storage'
import { FLOW_IDS, JumpTable } from './JumpTable'
import { jumpDirection } from './LinkDispatcher'

test('no id stands twice, where the first would hide the second', () => {
  const ids = [...FLOW_IDS, ...JumpTable({}).flatMap(([its]) => its)]
  expect(ids.filter((id, at) => ids.indexOf(id) !== at)).toEqual([])
})

test('the last module is noted before the login is asked for, and neither a closed one nor none replaces it', async () => {
  await jumpDirection({ jump_id: 110 })
  await jumpDirection({ jump_id: 95, is_jump: '2' })
  await jumpDirection({ jump_id: '0' })
  expect(await Storage.load('HomeModule')).toBe(110)
})
