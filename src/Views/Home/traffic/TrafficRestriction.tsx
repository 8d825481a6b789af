/*
 * Puts the driving restrictions of the week, the user's reminders and the user's plates on one
 * scrolling page. Three loads feed it independently, so what has come is drawn while another still
 * waits or has failed. `onRefresh` runs them all again along with the region; it also goes to the
 * screens for the region and for a plate, so that they can renew this page. Changes to reminders
 * take a shorter path through `act`: the request, then a reload of the reminders alone.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { HomeApi } from '@/api/HomeApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { DeleteButton, SignButton, SmallButton } from '@/components/buttons/small'
import { confirm } from '@/components/dialogs/confirm'
import { Toggle } from '@/components/forms/Toggle'
import { Icon } from '@/components/media/Picture'
import { useRegion } from '@/components/place/useRegion'
import { useAction } from '@/hooks/useAction'
import { useLoad, useRows } from '@/hooks/useLoad'
import { bottomInset } from '@/platform/insets'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { RestrictionWeek, type RestrictionInfo } from './components/RestrictionWeek'
import { askRemindTime, REMIND_DAYS } from './remindTime'

/**
 * Drawn by `PlateRow`, which takes `is_limit_number` for today's state. The `id` is both the row's
 * key and what the edit screen is opened with.
 */
interface PlateRecord {
  id: Id
  car_num: string
  is_limit_number: Id
}
/**
 * `remind_day` is a key of `REMIND_DAYS`, and `car_time_status` holds `ON` or `OFF`. A null
 * `remind_time` leaves its brackets blank in the row.
 */
interface Reminder {
  id: Id
  remind_day: Id
  remind_time: string | null
  car_time_status: Id
}

const RULES = 11
/**
 * Compared with a plate's `is_limit_number`; a plate with another number in that field is shown as
 * restricted today.
 */
const UNRESTRICTED = 2
/**
 * Off is 2, not 0, so a toggle's boolean has to be turned into one of these before it is sent.
 */
const [ON, OFF] = [1, 2]

/** Which plates may not drive on which day, whether the user's own are among them, and when to be reminded. */
export default function TrafficRestriction() {
  const week = useLoad(() => HomeApi.getCarRestrictionInfo<RestrictionInfo>(), [])
  const plates = useRows(() => HomeApi.getUserCarNumberList<PlateRecord[]>(), [])
  const reminders = useRows(() => HomeApi.carTimeList<Reminder[]>(), [])
  const { region, reloadRegion } = useRegion()
  const act = useAction()

  // Gathered so that reloading and the check for a failure go over the same loads. A fourth load
  // has to be added here, or the retry would pass it by.
  const parts = [week, plates, reminders]
  const onRefresh = () => {
    for (const part of parts) part.reload()
    reloadRegion()
  }
  // Shared by the edit button on each plate and by the button at the foot, which has no plate's id
  // to give.
  const edit = (id: Id) => NavigationService.navigate('CarNumEdit', { id, refreshData: onRefresh })

  // Runs on the answer to adding, turning or deleting. The rows are drawn from the server's list,
  // so it has to be fetched again before they show the change.
  const reminded = ({ msg }: Answer) => {
    reminders.reload()
    toast(msg)
  }
  // Leaving the picker without a choice gives undefined, and `&&` then passes that on without
  // sending a request. A new reminder starts switched on.
  const remind = () =>
    act(async () => {
      const time = await askRemindTime()
      return time && HomeApi.addCarTime({ ...time, car_time_status: ON })
    }, reminded)
  const turn = ({ id }: Reminder, on: boolean) =>
    act(() => HomeApi.isBeginCarTime({ id, car_time_status: on ? ON : OFF }), reminded)
  // The question comes first inside the action: when it is declined, the `&&` stops before the
  // request.
  const remove = ({ id }: Reminder) =>
    act(
      async () =>
        (await confirm('确认要删除吗？', { name: '提示', cancleText: '取消', sureText: '确认' })) &&
        HomeApi.delCarTime({ id }),
      reminded,
    )

  return (
    <View style={CommonStyles.container}>
      <Page reload={onRefresh} isReloading={week.isReloading} style={CommonStyles.boxPadding}>
        <View style={CommonStyles.flexBetween}>
          <SmallButton onPress={() => NavigationService.navigate('SelectPlatform', { onRefresh })}>
            <Icon picture="/home/address.png" width={30} />
            <Text style={look.cardTitle}>{region}</Text>
          </SmallButton>
          <SmallButton onPress={() => NavigationService.navigate('NoticeEntry', { comeType: RULES })}>
            <Text style={[look.secondary, styles.rules]}>限行规则</Text>
          </SmallButton>
        </View>
        {week.state === 'loading' && <ActivityIndicator color={color.themeColor} style={styles.waiting} />}
        <RestrictionWeek info={week.data} />
        <SmallButton style={styles.add} onPress={remind}>
          <Text style={look.link}>添加提醒时间</Text>
        </SmallButton>
        {reminders.data.map((one) => (
          <ReminderRow key={one.id} reminder={one} onTurn={(on) => turn(one, on)} onDelete={() => remove(one)} />
        ))}
        <View style={styles.card}>
          {plates.data.map((plate) => (
            <PlateRow key={plate.id} plate={plate} onEdit={() => edit(plate.id)} />
          ))}
        </View>
        {parts.some(({ state }) => state === 'failed') && <FailedView retry={onRefresh} />}
      </Page>
      <View style={styles.foot}>
        <GuardedButton title="添加车牌号" uploadTo={() => edit('')} />
      </View>
    </View>
  )
}

function ReminderRow({
  reminder,
  onTurn,
  onDelete,
}: {
  reminder: Reminder
  onTurn(on: boolean): void
  onDelete(): void
}) {
  // Serves as the visible text and as the toggle's label. With day '2' and time '08:30' it reads
  // 设置提醒时间( 08:30 )(当天). The `int` matters because a Map doesn't find the number 2 by the text
  // '2'; an unknown day leaves the last brackets empty.
  const label = `设置提醒时间( ${reminder.remind_time ?? ''} )(${REMIND_DAYS.get(int(reminder.remind_day)) ?? ''})`
  return (
    <View style={styles.row}>
      <Text style={[look.body, styles.wide]}>{label}</Text>
      <Toggle label={label} value={isOne(reminder.car_time_status)} onChange={onTurn} />
      <DeleteButton onPress={onDelete} />
    </View>
  )
}

const PlateRow = ({ plate, onEdit }: { plate: PlateRecord; onEdit(): void }) => (
  <View style={styles.row}>
    <Text style={[look.heading, styles.wide]}>{plate.car_num}</Text>
    {int(plate.is_limit_number) === UNRESTRICTED ? (
      <Text style={look.secondary}>今日不限行</Text>
    ) : (
      <Text style={CommonStyles.twlefFontTextH}>今日限行</Text>
    )}
    <SignButton title="编辑" picture="/MoxAdvertise/user/editIcon.png" onPress={onEdit} />
  </View>
)

/**
 * `waiting` is as high as a loaded `RestrictionWeek`: 126 for the chosen tab and 240 for the panel
 * make 366 in `SW`, their top margins of 20 and 30 make 50 in `SH`. Change them together, or the
 * rows below jump when the spinner goes.
 */
const styles = StyleSheet.create({
  rules: { textDecorationLine: 'underline' },
  waiting: { height: SW(366) + SH(50) },
  add: {
    justifyContent: 'center',
    height: SH(80),
    marginTop: SH(30),
    marginBottom: SH(10),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(40),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(36), minHeight: SH(96) },
  wide: { flex: 1 },
  card: { marginTop: SH(20), paddingHorizontal: SW(30), borderRadius: SW(16), backgroundColor: color.inputBackground },
  foot: { paddingTop: SH(20), paddingBottom: SH(30) + bottomInset },
})
