/*
 * Gives a form one row for a salary that consists of a band and a unit of payment. The loader
 * hangs all units under each band, the wheels show their names, and the chosen positions lead back
 * to the ids. The form itself belongs to the parent, which gets the four fields together through
 * change.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { PickRow } from '@/components/forms/PickRow'
import { askWheels } from '@/components/pickers/ask'
import { useOptions } from '@/components/pickers/useOptions'
import { listOf, type Id } from '@/utils/values'

interface SalaryBand {
  money_id: Id
  money_area: string
}

/** How it is paid: by the hour, by the day. */
interface SalaryUnit {
  company_id: Id
  company_name: string
}

/** Every band may be paid by every unit. */
async function loadBands() {
  const answer = await RecruitmentApi.moneyPartArea<{
    salary_list?: SalaryBand[]
    salary_company_list?: SalaryUnit[]
  }>({ type: 2 })
  const { salary_list, salary_company_list } = answer.list ?? {}
  const units = listOf(salary_company_list)
  return { ...answer, list: listOf(salary_list).map((band) => ({ ...band, units })), data: [] }
}

interface Salary {
  salary_id: Id
  salary_name: string
  salary_company_id: Id
  salary_company_name: string
}

interface Props {
  title: string
  form: Salary
  change(salary: Salary): void
}

/** A form's row for what is asked for work by the hour or the day. */
export function SalaryPicker({ title, form, change }: Props) {
  const choose = useOptions(loadBands, '薪资')
  const ask = () =>
    choose(async (bands) => {
      // One object per band, with its name as the key: a band "20-30" with the units "时" and "天"
      // becomes { "20-30": ["时", "天"] }. The order must stay that of bands and units, as the
      // indexes below count on it.
      const data = bands.map(({ money_area, units }) => ({ [money_area]: units.map((unit) => unit.company_name) }))
      const selected = [form.salary_name, form.salary_company_name]
      const chosen = await askWheels({ title: '薪资选择', data, selected })
      if (!chosen) return
      const { money_id, money_area, units } = bands[chosen.indexes[0]]
      const { company_id, company_name } = units[chosen.indexes[1]]
      change({
        salary_id: money_id,
        salary_name: money_area,
        salary_company_id: company_id,
        salary_company_name: company_name,
      })
    })
  // Both names give "20-30/时"; if one is empty, the other stands without a slash.
  const value = [form.salary_name, form.salary_company_name].filter(Boolean).join('/')
  return <PickRow title={title} value={value} onPress={ask} />
}
