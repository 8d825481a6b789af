import { HouseOptionApi } from '@/api/HouseOptionApi'
import type { Answer } from '@/api/client/operation'
import { askWheels } from '@/components/pickers/ask'
import { rowsOf } from '@/hooks/rows'
import { isSame, type Id } from '@/utils/values'

interface Room {
  house_type_id: Id
  house_type_name: string
}

/** How many rooms, halls and bathrooms there can be; none if one of the three lists is missing. */
export async function roomNumbers(asked: { type: number }): Promise<Answer<Room[][]>> {
  const answers = await Promise.all(
    [1, 2, 3].map((get_type) => HouseOptionApi.houseTypeList<Room[]>({ ...asked, get_type })),
  )
  const rooms = answers.map(rowsOf)
  const list = rooms.every((numbers) => numbers.length) ? rooms : []
  return { ...(answers.find(({ code }) => code !== 200) ?? answers[0]), data: list, list }
}

/** Asks for all three by wheels, which begin with these ids. */
export async function askRooms(title: string, rooms: Room[][], ids: Id[] = []) {
  const first = rooms.map((numbers, kind) => numbers.find(({ house_type_id }) => isSame(house_type_id, ids[kind])))
  const [counts, halls, baths] = rooms.map((numbers) => numbers.map(({ house_type_name }) => house_type_name ?? ''))
  const chosen = await askWheels({
    title,
    data: counts.map((count) => ({ [count]: halls.map((hall) => ({ [hall]: baths })) })),
    selected: first.map((room) => room?.house_type_name ?? ''),
  })
  return chosen && { ids: chosen.indexes.map((at, kind) => rooms[kind][at].house_type_id), names: chosen.values }
}
