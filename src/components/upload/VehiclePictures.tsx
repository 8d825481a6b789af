import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { FormPart } from '../forms/FormPart'
import { Icon, Photo } from '../media/Picture'
import { CardSide } from './CardSide'
import { ImageUploader } from './ImageUploader'

/** Addresses of pictures, each empty until there is one. */
export const NO_PICTURES = {
  positive_driver_license: '',
  reverse_driver_license: '',
  positive_travel_license: '',
  reverse_travel_license: '',
  pic1: '',
  pic2: '',
  pic3: '',
  pic4: '',
  pic5: '',
  pic6: '',
}
type Pictures = Partial<typeof NO_PICTURES>

interface Props {
  pictures: Pictures
  /** Gets a new one. Without it they are only shown. */
  change?(picture: Pictures): void
}

const LICENCES = [
  {
    title: '驾驶证：',
    sides: [
      { name: 'positive_driver_license', blank: '/MoxCarpool/cardFont.png', caption: '点击添加驾驶证正面照片' },
      { name: 'reverse_driver_license', blank: '/MoxCarpool/cardBack.png', caption: '点击添加驾驶证反面照片' },
    ],
  },
  {
    title: '行驶证：',
    sides: [
      { name: 'positive_travel_license', blank: '/common/drivingFont.png', caption: '点击添加行驶证正面照片' },
      { name: 'reverse_travel_license', blank: '/common/drivingBack.png', caption: '点击添加行驶证反面照片' },
    ],
  },
] as const

/** What a motor vehicle and its driver need. */
export const Licences = ({ pictures, change }: Props) =>
  LICENCES.map(({ title, sides }) => (
    <FormPart key={title} title={title}>
      <View style={styles.sides}>
        {sides.map(({ name, ...side }) => (
          <CardSide
            key={name}
            {...side}
            uri={pictures[name]}
            imageAdd={change && ((path) => change({ [name]: path }))}
          />
        ))}
      </View>
    </FormPart>
  ))

/** What each shows: as the form asks for it, and as it is called once it is there. */
const ANGLES = [
  ['pic1', '正面', '正侧'],
  ['pic2', '背面', '背侧'],
  ['pic3', '左侧', '左侧'],
  ['pic4', '右侧', '右侧'],
  ['pic5', '其他角度', '其他角度'],
  ['pic6', '其他角度', '其他角度'],
] as const

export const VehiclePhotos = ({ pictures, change }: Props) => (
  <FormPart title="车辆多角度照片：" hint="至少两张至多六张">
    <View style={styles.photos}>
      {ANGLES.filter(([name]) => change || pictures[name]).map(([name, asked, shown]) => (
        <View key={name} style={styles.photo}>
          {pictures[name] ? (
            <Photo uri={pictures[name]} style={styles.tile} />
          ) : (
            <View style={styles.tile}>
              <Icon picture="/MoxCarpool/camera.png" width={80} height={70} />
            </View>
          )}
          <Text style={look.hint}>{change ? asked : shown}</Text>
          {change && <ImageUploader label={asked} cropping={false} imageAdd={(path) => change({ [name]: path })} />}
        </View>
      ))}
    </View>
  </FormPart>
)

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', justifyContent: 'space-between' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(24) },
  photo: { alignItems: 'center', gap: SW(12) },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(210),
    height: SW(160),
    borderRadius: SW(12),
    backgroundColor: color.inputBackground,
  },
})
