import { HouseOptionApi } from '../../../api/HouseOptionApi'
import type { Answer } from '../../../api/client/operation'
import { FilterHeading } from '../../../components/bars/FilterBar'
import { option } from '../../../components/bars/listFilters'
import { narrows, type Heading, type ListFilter } from '../../../components/bars/useListFilters'
import { askWheels } from '../../../components/pickers/ask'
import type { Choice } from '../../../components/pickers/ChoiceChip'
import { useOptions } from '../../../components/pickers/useOptions'
import { BUTTON_GRAY } from '../../../components/pickers/WheelOverlay'
import { rowsOf } from '../../../hooks/rows'
import { NavigationService } from '../../../router/NavigationService'
import type { Id } from '../../../utils/values'
import type { HouseMoreFilter } from './moreFilter'

// The conditions of the line's lists.

type Option = Record<string, Id>

/** The server's lists of options begin with "全部" or "不限" when they are asked for so. */
const forFilters = { type: 1 }

/** One of the server's options. */
export const houseOption = (choice: Choice) => option({ title: '选择', ...choice })

/** Options that the app knows by itself, each name with its id. */
export function fixedOption(label: string, ids: Record<string, Id>) {
  const list = Object.entries(ids).map(([name, id]) => ({ id, name }))
  const answer = { code: 200, msg: '', data: list, list, count: list.length }
  return houseOption({ label, load: async () => answer, idKey: 'id', nameKey: 'name' })
}

const price = (money_type: 1 | 2) => ({
  load: () => HouseOptionApi.selectPriceList<Option[]>({ ...forFilters, money_type }),
  idKey: 'price_id',
  nameKey: 'price_name',
})
export const salePrice = (label: string) => houseOption({ label, ...price(1) })
export const rent = houseOption({ label: '租金', ...price(2) })

export const area = houseOption({
  label: '面积',
  load: () => HouseOptionApi.selectAreaList<Option[]>(),
  idKey: 'area_id',
  nameKey: 'area_name',
})

/** How many rooms, halls and bathrooms, in this order. */
export const layout: ListFilter = {
  sent: (ids: Id[]) => ids.join(','),
  draw: (heading) => <LayoutHeading {...heading} />,
}

interface Room {
  house_type_id: Id
  house_type_name: string
}

/** Each kind of room with its numbers; none if one of the three lists is missing. */
async function askRooms(): Promise<Answer<Room[][]>> {
  const answers = await Promise.all(
    [1, 2, 3].map((get_type) => HouseOptionApi.houseTypeList<Room[]>({ ...forFilters, get_type })),
  )
  const rooms = answers.map(rowsOf)
  const list = rooms.every((numbers) => numbers.length) ? rooms : []
  return { ...(answers.find(({ code }) => code !== 200) ?? answers[0]), data: list, list }
}

function LayoutHeading({ name = '', isActive, choose }: Heading) {
  const open = useOptions(askRooms, '户型')
  const ask = () =>
    open(async (rooms) => {
      const [halls, baths] = [rooms[1], rooms[2]].map((numbers) =>
        numbers.map(({ house_type_name }) => house_type_name),
      )
      const data = rooms[0].map((room) => ({ [room.house_type_name]: halls.map((hall) => ({ [hall]: baths })) }))
      const chosen = await askWheels({ title: '选择', data, selected: name.split(','), sureColor: BUTTON_GRAY })
      if (chosen)
        choose(
          chosen.indexes.map((at, kind) => rooms[kind][at].house_type_id),
          chosen.values.join(),
        )
    })
  const [count] = name.split(',')
  return <FilterHeading title={narrows(count) ? count : '户型'} isActive={isActive} onPress={ask} />
}

/** Further conditions on a page of their own. */
export const more = (page: { house_type: number; noDecorate: boolean; noPropertyRight?: boolean }): ListFilter => ({
  none: {},
  draw: (heading) => <MoreHeading {...heading} {...page} />,
})

function MoreHeading({ value, isActive, choose, ...page }: Heading & Parameters<typeof more>[0]) {
  const open = () =>
    NavigationService.navigate('HouseFilterMore', { ...page, more: value as HouseMoreFilter, callBack: choose })
  return <FilterHeading title="更多" isActive={isActive} onPress={open} />
}
