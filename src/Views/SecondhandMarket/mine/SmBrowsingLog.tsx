import { SecondHandApi } from '@/api/SecondHandApi'
import { openSecondhand } from '@/components/cards/openSecondhand'
import { confirm } from '@/components/dialogs/confirm'
import { KeptPosts, type KeptPost } from './KeptPosts'

const byTime = {
  field: 'time_range',
  options: ['今天', '一周', '三个月', '六个月', '一年内'].map((name, i) => ({ name, id: i + 1 })),
}

/** The whole log, whatever of it is on show. */
async function clear(isEmpty: boolean) {
  if (!isEmpty) return (await confirm('确定清空全部浏览记录？')) && SecondHandApi.delAllMyReadLog()
  await confirm('当前没有可清除的浏览记录！', { hideCancelBtn: true, sureText: '关闭' })
}

/** A post that was opened on several days stands there for each. */
export default function SmBrowsingLog() {
  return (
    <KeptPosts
      start={{ time_range: 1 }}
      menus={[byTime]}
      hasTabs
      load={(fields) => SecondHandApi.myReadLogList<KeptPost[]>(fields)}
      id="log_id"
      remove={(log_id) => SecondHandApi.delMyReadLog({ log_id })}
      clear={clear}
      open={openSecondhand}
    />
  )
}
