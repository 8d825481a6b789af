/*
 * Holds the filter conditions that the lists of homes share. Most are built by houseOption from a
 * loader and the names of its id and name fields. Layout and further conditions draw headings of
 * their own, which open a picker or a page and report the result through choose.
 */
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { FilterHeading } from '@/components/bars/FilterBar'
import { option } from '@/components/bars/listFilters'
import { narrows, type Heading, type ListFilter } from '@/components/bars/useListFilters'
import type { Choice } from '@/components/pickers/ChoiceChip'
import { useOptions } from '@/components/pickers/useOptions'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { askRooms, roomNumbers } from '../components/rooms'
import type { HouseMoreFilter } from './moreFilter'

// The conditions of the line's lists.

type Option = Record<string, Id>

/** The server's lists of options begin with "全部" or "不限" when they are asked for so. */
const forFilters = { type: 1 }

/** One of the server's options. */
export const houseOption = (choice: Choice) => option({ title: '选择', ...choice })

/**
 * Sale prices and rents come from the same list on the server; money_type tells them apart, 1 for
 * sale and 2 for rent.
 */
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
  // The order of the ids carries the meaning: [3, 2, 1] goes out as '3,2,1'.
  sent: (ids: Id[]) => ids.join(','),
  draw: (heading) => <LayoutHeading {...heading} />,
}

const allRooms = () => roomNumbers(forFilters)

function LayoutHeading({ value, name = '', isActive, choose }: Heading) {
  const open = useOptions(allRooms, '户型')
  const ask = () =>
    open(async (rooms) => {
      // Without an answer from the picker the earlier choice stays as it was.
      const chosen = await askRooms('选择', rooms, value as Id[])
      if (chosen) choose(chosen.ids, chosen.names.join())
    })
  // The names were joined with commas, so the first part is the rooms. If that part does not
  // narrow anything, the heading reads '户型', even where halls or bathrooms were chosen.
  const [count] = name.split(',')
  return <FilterHeading title={narrows(count) ? count : '户型'} isActive={isActive} onPress={ask} />
}

/** Further conditions on a page of their own. */
export const more = (page: { house_type: number; noDecorate: boolean; noPropertyRight?: boolean }): ListFilter => ({
  none: {},
  draw: (heading) => <MoreHeading {...heading} {...page} />,
})

/**
 * The chosen filters come back through choose and are handed over again as more, so the page
 * reopens with them.
 */
function MoreHeading({ value, isActive, choose, ...page }: Heading & Parameters<typeof more>[0]) {
  const open = () =>
    NavigationService.navigate('HouseFilterMore', { ...page, more: value as HouseMoreFilter, callBack: choose })
  return <FilterHeading title="更多" isActive={isActive} onPress={open} />
}
