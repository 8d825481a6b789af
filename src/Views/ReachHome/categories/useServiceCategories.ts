import { useState } from 'react'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { useFilter } from '@/hooks/useFilter'
import { useRows } from '@/hooks/useLoad'
import { isSame, type Id } from '@/utils/values'

export interface ServiceCategory {
  id: Id
  classify_name: string
  /** Of the second level. */
  classify_pic?: string
}

/** In place of a group: a search goes through all of them. */
const ALL = ''

interface Asked {
  /** A group's id. */
  pid: Id
  keywords: string
}

const categoriesOf = (asked: Asked) =>
  FamilyClassifyApi.getServiceSecondClassifyList_z<ServiceCategory[]>({ is_recommend: 2, ...asked })

interface Start {
  /** Without one, the server's first. */
  group?: Id
  keywords?: string
}

/** The categories of home services in their groups, one group at a time or those that a search finds in any. */
export function useServiceCategories({ group, keywords = '' }: Start = {}) {
  const [typed, setTyped] = useState(keywords)
  const [filter, ask] = useFilter({ group, keywords })
  const wanted = filter.fields.group

  const groups = useRows(() => FamilyClassifyApi.getServiceFirstClassifyList<ServiceCategory[]>(), [])
  const chosen = wanted === undefined ? groups.data.at(0) : groups.data.find(({ id }) => isSame(id, wanted))
  const hasGroups = groups.data.length > 0
  const pid = wanted === ALL ? ALL : (chosen?.id ?? 0)
  const categories = useRows(() => categoriesOf({ pid, keywords: filter.fields.keywords }), [pid, filter], {
    when: hasGroups,
  })

  return {
    groups: groups.data,
    /** None is chosen while a search shows what it has found. */
    group: chosen,
    chooseGroup: ({ id }: ServiceCategory) => ask({ group: id, keywords: typed }),
    /** Until there are groups, it shows that they load or have failed. */
    list: hasGroups ? categories : groups,
    field: {
      value: typed,
      getText: setTyped,
      onSubmitEditing: () => ask({ group: ALL, keywords: typed }),
    },
    /** What a search has found, asked for group by group: the answer for all doesn't name the groups. */
    foundByGroup: () =>
      Promise.all(groups.data.map(({ id }) => categoriesOf({ pid: id, keywords: filter.fields.keywords }))),
    restart() {
      setTyped('')
      ask({ group: undefined, keywords: '' })
    },
  }
}
