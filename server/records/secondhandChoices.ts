// What filters and forms of the second-hand market offer.
import { numbered, distinct } from './choices'
import { labelsOf, secondhand } from './secondhand'

const labelsWhere = (fits: (vehicle?: { motor: boolean }) => boolean) =>
  distinct(secondhand.filter(({ vehicle }) => fits(vehicle)).flatMap(labelsOf))

export const goodsLabels = numbered(labelsWhere((vehicle) => !vehicle))
const motorLabels = numbered(
  labelsWhere((vehicle) => !!vehicle?.motor),
  101,
)
const lightLabels = numbered(
  labelsWhere((vehicle) => vehicle?.motor === false),
  201,
)

/** 1 motor vehicles, 2 others. */
export const carLabels = (car_type?: string) => (car_type === '1' ? motorLabels : lightLabels)

export const buyYears = numbered(['1年以内', '1年', '2年', '3年', '4年', '5年', '6年以上'])
export const licenceYears = numbered(['2026年', '2025年', '2024年', '2023年', '2022年', '2021年', '2020年及以前'])
/** The page puts "公里" after them. */
export const kilometres = numbered(['0-1万', '1-3万', '3-5万', '5-10万', '10万以上'])
