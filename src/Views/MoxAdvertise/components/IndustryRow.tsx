/*
 * Lets a form choose its kinds of work. A press gets the options, opens the selection page with
 * the earlier choice marked out, and turns the result back into the form's two strings. The form
 * owns the value; this row keeps none of it.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { PickRow } from '@/components/forms/PickRow'
import { useOptions } from '@/components/pickers/useOptions'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { industriesIn } from './industries'
import type { WorkFunctionNode } from './WorkFunctionPicker'

/**
 * Both fields are replaced together by `change`, so the names shown fit the ids.
 */
interface Industries {
  /** Ids, joined by commas. */
  work_function: Id
  work_function_name: string
}

interface Props {
  title: string
  form: Industries
  change(industries: Industries): void
  /** Otherwise there is one. */
  isMultiple?: boolean
}

/** A form's row for what work it is about, chosen on a page of its own. */
export function IndustryRow({ title, form, change, isMultiple }: Props) {
  const choose = useOptions(() => RecruitmentApi.workTradeList<WorkFunctionNode[]>({ type: 2 }), title)
  // `'3,17'` becomes `['3', '17']`, and a lone number 3 becomes `['3']`. The ids of the list are
  // made strings too, as `includes` would not match 17 with `'17'`.
  const ids = String(form.work_function).split(',')
  const pick = () =>
    choose(async (list) =>
      NavigationService.navigate('AdvertiseSelectIndustry', {
        list,
        resultList: industriesIn(list).filter(({ specialty_id }) => ids.includes(String(specialty_id))),
        isMultiple,
        // Both strings are made from the same list in the same order, so the second name belongs
        // to the second id. An empty choice clears both.
        getResultData: (chosen) =>
          change({
            work_function: chosen.map(({ specialty_id }) => specialty_id).join(','),
            work_function_name: chosen.map(({ specialty_name }) => specialty_name).join(','),
          }),
      }),
    )
  return <PickRow title={title} value={form.work_function_name} onPress={pick} />
}
