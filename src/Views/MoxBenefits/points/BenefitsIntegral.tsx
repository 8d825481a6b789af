/*
 * Shows the points page as one paged list: the log forms the rows, and everything above it is the
 * list's header. Four further loads feed that header with limited tasks, daily tasks, sharing and
 * the status of the scheme. The balance comes with the limited tasks, so reloading those also
 * renews the balance. Header sections and log rows are held back until tasks and shares have each
 * answered or failed. While the scheme is suspended, pressing a task shows a message instead of
 * starting it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { answerOf } from '@/api/client/ApiClient'
import { BenefitsApi } from '@/api/BenefitsApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Paragraph } from '@/components/basics/Placeholders'
import { Section } from '@/components/basics/Section'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { card, Cut } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { PageGround } from '@/components/media/Picture'
import { useLoad, useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { ShareEarnCard } from './ShareEarnCard'
import type { ShareEntry } from './shares'
import { READ_TEXT, wayTo, type Task } from './tasks'

/**
 * Comes in the same answer as the limited tasks, beside the rows.
 */
interface LimitedTasks {
  /** Days: "2021-01-31". */
  start_time: string
  end_time: string
  /**
   * The balance in the head is read from here, not from a request of its own.
   */
  user_integral: Id
}

interface LogEntry {
  integral_title: string
  integral_time: string
  /** 1: gained, else spent. */
  integral_type: Id
  integral_num: Id
}

/** The user's points: what they have, how to earn more, and where they went. */
export default function BenefitsIntegral() {
  // Tasks are done on other screens, so their counts are fetched again when the user comes back.
  // The log is not given this option; `goTo` and `restart` renew it.
  const onReturn = { onReturn: true }
  const limited = useRows(() => BenefitsApi.getTimeLimitTaskList<Task[], LimitedTasks>(), [], onReturn)
  const daily = useRows(() => BenefitsApi.getRoutineTaskList<Task[]>(), [], onReturn)
  const shares = useRows(() => BenefitsApi.recommendShareList<ShareEntry[]>(), [], onReturn)
  const status = useLoad(() => BenefitsApi.integralDesc<{ integral_status: Id; message: string }>(), [], onReturn)
  const log = usePagedList((page, limit) => BenefitsApi.integralList<LogEntry[]>({ page, limit }), [])

  // Absent until the limited tasks have loaded, hence the dash in `Balance`.
  const { start_time, end_time, user_integral } = limited.beside
  const { integral_status, message = '' } = status.data
  const isSuspended = int(integral_status) === 2
  // Wraps each press that would earn points. When suspended, the deed is dropped and the server's
  // message is shown in its place.
  const unlessSuspended = (deed: () => void) => (isSuspended ? toast(message) : deed())

  // Opens the task first and reports it afterwards, so the user does not wait for the request.
  // Only `READ_TEXT` is reported here; other tasks end after the first line. If the report is not
  // answered with 200, nothing is reloaded, since no points were confirmed. Otherwise the limited
  // tasks bring the new count and balance, and the log its new entry.
  async function goTo(task: Task) {
    wayTo(task)?.()
    if (int(task.task_type_id) !== READ_TEXT) return
    const answer = await answerOf(BenefitsApi.doTheTask({ type: READ_TEXT, target: 0, other_id: READ_TEXT }))
    if (answer?.code !== 200) return
    limited.reload()
    log.refresh()
  }
  // Draws limited and daily tasks alike, so both obey the suspension.
  const drawTask = (task: Task, i: number) => (
    <TaskRow key={i} task={task} toFinish={() => unlessSuspended(() => void goTo(task))} />
  )

  // Pulling down renews the whole page, not just the log. `isHere` is left true, so the sections
  // stay in place meanwhile.
  function restart() {
    for (const part of [limited, daily, shares, status]) part.reload()
    log.restart()
  }

  // All at once, or what comes later would push the log from under the finger. A part that is tried again hides nothing.
  const [isHere, setIsHere] = useState(false)
  // Set during rendering, which React allows for a component's own state: it renders again at
  // once, before the children. The `!isHere` test is what stops this from looping. A failed part
  // counts as answered, so one failure cannot hide the page for good. `status` is not waited for.
  if (!isHere && [limited, daily, shares].every(({ state }) => state !== 'loading')) setIsHere(true)

  // Until `isHere`, the log is passed as empty with `dataFlag` true, even if its rows have already
  // come. The overrides must follow the spread, or the log's own values would win. The small retry
  // for the limited tasks is left out when the log has failed as well. The task period swaps
  // hyphens for slashes but keeps the long dash: 2021-01-01 and 2021-01-31 give
  // 2021/01/01—2021/01/31.
  return (
    <PagedList
      {...log}
      groupList={isHere ? log.groupList : []}
      dataFlag={!isHere || log.dataFlag}
      _onRefresh={restart}
      ListHeaderComponent={
        <>
          <Balance points={user_integral} />
          {limited.state === 'failed' && log.state !== 'failed' && (
            <FailedView isSmall retry={limited.reload} style={styles.failed} />
          )}
          {isSuspended && <Text style={[look.body, styles.notice]}>温馨提示：{message}</Text>}
          {isHere && (
            <>
              {limited.data.length > 0 && (
                <Section title={t('timeLimitedTask')} hint={[start_time, end_time].join('—').replaceAll('-', '/')}>
                  {limited.data.map(drawTask)}
                </Section>
              )}
              {daily.data.length > 0 && <Section title={t('dailyTask')}>{daily.data.map(drawTask)}</Section>}
              <ShareEarnCard entries={shares.data} unlessSuspended={unlessSuspended} onShared={shares.reload} />
              <Section title={t('creditDetails')} />
            </>
          )}
        </>
      }
      skeleton={
        <View style={styles.skeleton}>
          <Paragraph widths={[50, 30]} />
        </View>
      }
      renderList={({ item }) => <PointsLogRow integral={item} />}
    />
  )
}

/**
 * A balance of 0 is shown as 0; only a missing one becomes a dash, so "not known" never looks like
 * "no points".
 */
const Balance = ({ points }: { points?: Id }) => (
  <View style={styles.balance}>
    <PageGround picture="/Phase2/welfare/integralbg.jpg" />
    <Text style={styles.caption}>{t('availableIntegral')}</Text>
    <Text style={styles.points}>{points ?? '–'}</Text>
    <Pressable
      role="link"
      hitSlop={SW(20)}
      style={styles.rules}
      onPress={() => NavigationService.navigate('NoticeEntry', { comeType: 13 })}
    >
      <Text style={[styles.caption, styles.underlined]}>活动规则</Text>
    </Pressable>
  </View>
)

/**
 * The button works only if the task is unfinished and `wayTo` finds somewhere to go. Otherwise it
 * gets no handler.
 */
function TaskRow({ task, toFinish }: { task: Task; toFinish(): void }) {
  const { type_name, done_num, completion_times, reward_integral, task_desc } = task
  // Compared as numbers, because as text "10" would sort before "9". With 3 of 3 the task is done,
  // with 2 of 3 it can still be pressed.
  const isDone = int(done_num) >= int(completion_times)
  return (
    <View style={[card.row, card.hairline, styles.row]}>
      <View style={card.beside}>
        <Text style={look.cardTitle}>
          {type_name}{' '}
          <Text style={styles.count}>
            {done_num}/{completion_times}
          </Text>
        </Text>
        {!!task_desc && <Text style={look.hint}>{task_desc}</Text>}
      </View>
      <Text style={look.price}>{reward_integral}</Text>
      <OutlinedPill title={isDone ? '已完成' : t('hadDone')} onPress={isDone || !wayTo(task) ? undefined : toFinish} />
    </View>
  )
}

/**
 * The sign comes from `integral_type`, not from the number: 5 shows as +5 for type 1 and as -5, in
 * grey, for any other. This expects `integral_num` to come without a sign.
 */
function PointsLogRow({ integral }: { integral: LogEntry }) {
  const isGain = isOne(integral.integral_type)
  return (
    <View style={[card.row, card.hairline, styles.row]}>
      <View style={card.beside}>
        <Cut lines={2} style={look.body}>
          {integral.integral_title}
        </Cut>
        <Text style={look.time}>{integral.integral_time}</Text>
      </View>
      <Text style={[look.price, !isGain && styles.spent]}>
        {isGain ? '+' : '-'}
        {integral.integral_num}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  balance: { alignItems: 'center', justifyContent: 'center', height: SW(240) },
  caption: { fontSize: ST(28), color: color.white },
  points: { fontSize: ST(88), fontWeight: '700', color: color.white },
  rules: { position: 'absolute', top: SW(24), right: SW(30) },
  underlined: { textDecorationLine: 'underline' },
  failed: { marginVertical: SW(24) },
  skeleton: { padding: SW(30) },
  notice: { padding: SW(30), color: color.orange },
  row: { alignItems: 'center', paddingHorizontal: SW(30) },
  count: { fontSize: ST(24), fontWeight: '400', color: color.orange },
  spent: { color: color.textGrayColor },
})
