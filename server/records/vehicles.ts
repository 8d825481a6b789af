// Makes of motor vehicles, all invented: twenty first syllables, each with six second ones.
import { needed } from '../answers'
import { emblem } from '../pictures/photo'

const LETTERS = 'ABCDFGHJKLMNPQRSTWXY'
const FIRST = '安博澄德丰广海骏凯岚明南鹏启瑞松天万星远'
const SECOND = '驰岳澜骐橹辰'
const MODELS = ['悦行 轿车', '致远 轿车', '山野 SUV', '合家 商务车', '清风 纯电', '力行 货车']

export const brands = [...FIRST].flatMap((first, letter) =>
  [...SECOND].map((second, at) => {
    const id = letter * SECOND.length + at + 1
    return {
      id,
      first_letter: LETTERS[letter],
      classify_name: first + second,
      brand_logo: emblem('automobile', id % 6),
    }
  }),
)

/** The second brand has none. */
export const series = brands.flatMap(({ id: pid, classify_name }) =>
  MODELS.slice(0, pid === 2 ? 0 : 3 + (pid % 4)).map((model, at) => ({
    id: 1000 + pid * 10 + at,
    pid,
    classify_name: classify_name + model,
  })),
)

/** What has no motor, or none that needs a licence. */
export const lightVehicles = ['两轮电动车', '三轮电动车', '自行车', '三轮车', '平衡车'].map((label_name, i) => ({
  classify_id: i + 1,
  label_name,
}))

type Pictures<Name extends string> = Partial<Record<Name, string>>

/** Of whoever drives a motor vehicle for others. */
export function checkLicences(form: Pictures<`${'positive' | 'reverse'}_${'driver' | 'travel'}_license`>) {
  needed(form.positive_driver_license && form.reverse_driver_license, '请上传驾驶证正反面照片')
  needed(form.positive_travel_license && form.reverse_travel_license, '请上传行驶证正反面照片')
}

export function checkVehiclePhotos({ pic1, pic2, pic3, pic4, pic5, pic6 }: Pictures<`pic${1 | 2 | 3 | 4 | 5 | 6}`>) {
  needed([pic1, pic2, pic3, pic4, pic5, pic6].filter(Boolean).length >= 2, '请至少上传两张车辆照片')
}
