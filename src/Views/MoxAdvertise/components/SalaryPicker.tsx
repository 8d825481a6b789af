import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { PickRow } from '../../../components/forms/PickRow'
import { PickerFrame } from '../../../components/pickers/PickerFrame'
import { useOptions } from '../../../components/pickers/useOptions'
import { present } from '../../../hooks/present'
import { listOf, type Id } from '../../../utils/values'

interface SalaryUnit {
  company_id: Id
  company_name: string
}

interface SalaryBand {
  money_id: Id
  money_area: string
  /** How it may be paid: by the hour, by the day. */
  children: SalaryUnit[]
}

interface Props {
  array: SalaryBand[]
  /** The texts of band and unit, and their positions. */
  sureSelect(texts: string[], positions: number[]): void
  closePicker(): void
}

/** Asks for a salary and for its unit. Shown means open. */
export const SalaryPicker = ({ array, ...answers }: Props) => (
  <PickerFrame
    {...answers}
    title="薪资选择"
    array={array.map(({ money_area, children }) => ({ [money_area]: children.map((unit) => unit.company_name) }))}
  />
)

/** Every band may be paid by every unit. */
async function loadBands() {
  const answer = await RecruitmentApi.moneyPartArea<{
    salary_list?: Omit<SalaryBand, 'children'>[]
    salary_company_list?: SalaryUnit[]
  }>({ type: 2 })
  const { salary_list, salary_company_list } = answer.list ?? {}
  const children = listOf(salary_company_list)
  return { ...answer, list: listOf(salary_list).map((band) => ({ ...band, children })), data: [] }
}

interface Salary {
  salary_id: Id
  salary_name: string
  salary_company_id: Id
  salary_company_name: string
}

interface RowProps {
  title: string
  form: Salary
  change(salary: Salary): void
}

/** What is asked for work by the hour or the day. */
export function SalaryRow({ title, form, change }: RowProps) {
  const choose = useOptions(loadBands, '薪资')
  const ask = () =>
    choose(async (bands) => {
      const chosen = await present<Salary | undefined>(
        (answer) => (
          <SalaryPicker
            array={bands}
            sureSelect={([salary_name, salary_company_name], [band, unit]) =>
              answer({
                salary_id: bands[band].money_id,
                salary_name,
                salary_company_id: bands[band].children[unit].company_id,
                salary_company_name,
              })
            }
            closePicker={() => answer(undefined)}
          />
        ),
        undefined,
      )
      if (chosen) change(chosen)
    })
  const value = [form.salary_name, form.salary_company_name].filter(Boolean).join('/')
  return <PickRow title={title} value={value} onPress={ask} />
}
