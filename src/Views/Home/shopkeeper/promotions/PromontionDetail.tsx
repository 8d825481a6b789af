import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { fixedOption, option } from '@/components/bars/listFilters'
import { SortHeader } from '@/components/bars/SortHeader'
import { useListFilters } from '@/components/bars/useListFilters'
import { PictureButton } from '@/components/buttons/PictureButton'
import { useChoice } from '@/components/pickers/ChoiceChip'
import { useFilter } from '@/hooks/useFilter'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles } from '@/styles'
import { PromotionKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { InvitedUsers } from './InvitedUsers'
import { JobRewards, ResumeRewards, TotalIncome } from './rewards'
import { useInvitation } from './useInvitation'

interface Params {
  activity_id?: Id
  /** A `PromotionKind`. */
  activity_type?: Id
}

/** What an activity has brought the user, and through whom. */
export default function PromontionDetail({ activity_id, activity_type }: Params) {
  const kind = int(activity_type)
  if (kind === PromotionKind.jobs) return <JobIncome activity_id={activity_id} />
  if (kind === PromotionKind.resumes) return <ResumeIncome activity_id={activity_id} />
  return <InvitedUsers activity_id={activity_id} />
}

/** What the invited are rewarded for in an activity. */
const kindsOf = (activity_id?: Id) => ({
  label: '全部类型',
  title: '选择',
  load: () => HomeApi.getTypeNumInfo<Record<string, Id>[]>({ activity_id }),
  idKey: 'id',
  nameKey: 'title',
})
const period = fixedOption('全部时间', { 全部: '0', 近7天: '1', 近15天: '2', 近30天: '3' })

function JobIncome({ activity_id }: { activity_id?: Id }) {
  const filters = useListFilters({
    type: { ...option(kindsOf(activity_id)), none: 0 },
    time_info: { ...period, none: undefined },
  })
  return (
    <InvitedUsers
      activity_id={activity_id}
      top={(income) => (
        <View style={styles.top}>
          <JobRewards income={income} />
          <TotalIncome income={income} goOn={() => NavigationService.navigate('PromontionActivity', { activity_id })} />
        </View>
      )}
      {...filters}
    />
  )
}

/** What `order` sends for each heading: up, down. */
const SORTS = [
  { name: '时间', up: 1, down: 2 },
  { name: '收益', up: 3, down: 4 },
]

function ResumeIncome({ activity_id = '' }: { activity_id?: Id }) {
  const invite = useInvitation(activity_id)
  const [filter, change] = useFilter<{ type: Id; order?: Id }>({ type: 0 })
  const { order } = filter.fields
  const [isOpen, setOpen] = useState(false)
  const [kind, setKind] = useState<string>() // for the wheel alone: the heading stays "全部类型"
  const askKind = useChoice(kindsOf(activity_id), (type, name) => {
    setKind(name)
    change({ type })
  })

  function press(position: number) {
    if (position === 0) {
      change({ order: '' })
      return askKind(kind)
    }
    const { up, down } = SORTS[position - 1]
    change({ order: order === up ? down : up })
  }
  return (
    <InvitedUsers
      activity_id={activity_id}
      top={(income) => (
        <View style={styles.top}>
          <ResumeRewards income={income} isOpen={isOpen} />
          <TotalIncome income={income} goOn={invite} />
          <PictureButton
            label={isOpen ? '收起奖励' : '展开奖励'}
            picture={isOpen ? '/common/pullon.png' : '/common/pullmore.png'}
            disabled={income.state === 'failed'}
            onPress={() => setOpen(!isOpen)}
          />
        </View>
      )}
      bar={
        <SortHeader
          list={[
            { name: '全部类型', isSelect: order === '' },
            ...SORTS.map(({ name, up, down }) => {
              const sort = [up, down].findIndex((one) => one === order) + 1
              return { name, isSelect: sort > 0, sort }
            }),
          ]}
          handleClickTab={press}
        />
      }
      filter={filter}
    />
  )
}

const styles = StyleSheet.create({ top: { backgroundColor: color.white, ...CommonStyles.bottomLine } })
