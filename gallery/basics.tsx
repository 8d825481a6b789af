/*
 * Shows the small building blocks of pages: buttons, stars, menus, profile heads, skeletons and
 * permission prompts. Sample lists are made once at the top level and shared by several exports,
 * so a change to one shows in more than one place. They mix absent, zero and very large numbers
 * with names too long for their line. Presses are counted, shown in a toast or ignored.
 */
import { useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { EntryRow as Menu } from '@/components/lists/EntryRow'
import { ButtonPair as Pair } from '@/components/buttons/ButtonPair'
import { GuardedButton as Guarded } from '@/components/buttons/GuardedButton'
import { IconMenuGrid as Grid, MenuCard as CardOfMenu } from '@/components/lists/IconMenuGrid'
import { LoadingIndicator as Spinner } from '@/components/basics/LoadingIndicator'
import { PermissionPrompt as Prompt, PermissionPromptKind } from '@/components/dialogs/PermissionPrompt'
import * as placeholders from '@/components/basics/Placeholders'
import { CentreBody, CentreCard as Card, CentreMenu, MyOrdersCard } from '@/components/basics/CentreCard'
import { Counters, Profile as Head, ProfileHead as HeadOfMenu, type Counter } from '@/components/basics/Profile'
import { RatingStars as Stars } from '@/components/basics/RatingStars'
import { RoundButton as Round } from '@/components/buttons/RoundButton'
import { Section as Block, SectionButton } from '@/components/basics/Section'
import { Text } from '@/components/basics/Text'
import { BannerPlaceholder } from '@/components/media/BannerSwiper'
import { AppConfig } from '@/config/AppConfig'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Opener } from './Opener'

export const LoadingIndicator = () => <Spinner type={1} />

/**
 * The rows of grey lines stand for content; `widths` gives one line for each number.
 */
export const Section = () => (
  <View style={{ backgroundColor: color.white }}>
    {['适用门店', '用户评价'].map((title) => (
      <Block key={title} title={title} more="共3个" onMore={() => toast(title)}>
        <placeholders.Paragraph widths={[90, 60]} />
        <SectionButton title="查看更多" onPress={() => toast('更多')} />
      </Block>
    ))}
  </View>
)

/**
 * Both buttons call the same `send`, so the number shows how many presses got through the guard to
 * `uploadTo`, whichever button they came from.
 */
export function GuardedButton() {
  const [sent, setSent] = useState(0)
  const send = () => setSent(sent + 1)
  return (
    <View style={styles.pieces}>
      <Guarded title="确定" uploadTo={send} />
      <Guarded title="立即支付" color={color.orange} height={60} uploadTo={send} />
      <Text testID="sent">{sent}</Text>
    </View>
  )
}

export const ButtonPair = () => (
  <Pair
    plain={{ title: '返回', onPress: () => toast('返回') }}
    filled={{ title: '继续', onPress: () => toast('继续') }}
  />
)

/**
 * The title holds the count, so a press shows at once that `sure` was called, and the button's
 * width is seen to stay the same.
 */
export function RoundButton() {
  const [presses, setPresses] = useState(0)
  return (
    <View style={styles.pieces}>
      <Round
        title={`按下 ${presses} 次`}
        btnWidth={SW(320)}
        btnHeight={SH(72)}
        backColor={color.themeColor}
        textColor={color.white}
        textSize={30}
        sure={() => setPresses(presses + 1)}
      />
    </View>
  )
}

/**
 * Grades come as numbers and as text, with fractions on both sides of the half (2.9 and 3.1), and
 * the last row has no grade.
 */
export const RatingStars = () => (
  <View style={styles.pieces}>
    <Stars num={5} grade={5} />
    <Stars num="3.1" grade="3.9" textColor={color.textGrayColorFirst} />
    <Stars num={0} grade={2.9} />
    <Stars num="4.0" />
  </View>
)

/**
 * The first entry has no `num`, the others a small and a large one. What the entries have in
 * common is added by the `map`, so a new entry needs only its name and perhaps a number.
 */
const MENU = [
  { name: '我的收藏' },
  { name: '一个名字很长很长的入口，长到一行也放不下，所以只能在末尾截断', num: 3 },
  { name: '联系客服', num: 120 },
].map((entry) => ({ ...entry, picture: '/MoxAdvertise/user/themeDelIcon.png', width: 32, open() {} }))
export const EntryRow = () => <Menu list={MENU} />

const icon = `${AppConfig.rootImg}/MoxAdvertise/user/themeDelIcon.png`
/**
 * Five entries, which fill just one row of the menu card with its five columns.
 */
const GRID = ['动态', '关注', '评论', '点赞', '粉丝'].map((title) => ({
  title,
  icon,
  imgWidth: 60,
  imgHeight: 60,
  onPress() {},
}))
export const IconMenuGrid = () => <Grid managerList={GRID} />
export const MenuCard = () => <CardOfMenu title="店铺管理" columns={5} managerList={GRID} />

const BADGE = { picture: '/common/realName.png', 'aria-label': '已实名' }
/**
 * The array has three numbers for four titles, so the last counter gets undefined: a value not yet
 * known, beside a zero and one of seven digits. The return type makes TypeScript read the array as
 * a tuple.
 */
const COUNTERS = ['优惠券', '代金券', '分享', '关注店铺'].map((title, i): Counter => [
  title,
  [0, 12, 1234567][i],
  () => {},
])
/**
 * One head has its user, the other stands for a failed load with empty data. Both have the shape
 * of a loader's result, including a `reload` that does nothing.
 */
export const ProfileHead = () => {
  const me = { user_pic: '', user_name: '一个很长很长的名字，长到一行也放不下，所以后面省略' }
  return (
    <>
      <HeadOfMenu ground="/MoxHouse/mine/mineBack.png" me={{ state: 'ready', data: me, reload() {} }}>
        手机号：19900005630
      </HeadOfMenu>
      <HeadOfMenu ground="/zorGroup/userBackground.png" me={{ state: 'failed', data: {}, reload() {} }} />
    </>
  )
}

export const Profile = () => (
  <View style={{ paddingTop: SW(30), backgroundColor: color.themeColor }}>
    <Head name="一个名字很长很长的人，长到两行也放不下，所以只能在末尾截断" badge={BADGE} line={['ID:', 1002]} />
    <Counters counters={COUNTERS} />
  </View>
)

/**
 * The failed page state shows how the body looks after an error, with its cards still given. Only
 * the first three order states get a count (0, 3 and 128); the last two get undefined. The names
 * in the array are also the pictures' file names, so they can't be changed freely.
 */
export const CentreCard = () => (
  <CentreBody me={{ page: { state: 'failed', refusal: undefined, retry() {} } }}>
    <MyOrdersCard
      states={['toBePaid', 'toBeDelivered', 'delivered', 'toBeEvaluated', 'services'].map((name, i) => ({
        name: `状态${i + 1}`,
        picture: `/LocalECommerce/user/${name}.png`,
        count: [0, 3, 128][i],
        open() {},
      }))}
      openAll={() => {}}
    />
    <Card title="我是捎货员" more="更多" open={() => {}}>
      <Counters ink={color.textGrayColor} counters={COUNTERS} />
    </Card>
    <CentreMenu
      list={[{ name: '地址管理', picture: '/LocalECommerce/user/addressManager.png', width: 32, open() {} }]}
    />
  </CentreBody>
)

/**
 * The spread comes first, so that the three wrappers below replace the components of the same
 * name. They exist because those need props, while the sample draws a skeleton without any. A new
 * placeholder shows up by itself, but one with required props needs a wrapper here.
 */
const skeletons = {
  ...placeholders,
  BannerPlaceholder,
  ImageContentTop: () => <placeholders.ImageContentTop size={80} width={100} top={20} />,
  ImgContent: () => <placeholders.ImgContent width={300} height={200} radius={16} />,
  Paragraph: () => <placeholders.Paragraph widths={[100, 100, 30]} />,
}
/**
 * The row of names picks the skeleton to draw. Its `key` is the name, so a change mounts a new
 * view rather than updating the old one.
 */
export function Placeholders() {
  const [name, setName] = useState<keyof typeof skeletons>('OrderPlaceholder')
  // Typed as a component without props; otherwise it would have the union of the skeletons' types.
  const Skeleton: ComponentType = skeletons[name]
  return (
    <>
      <View style={styles.names}>
        {(Object.keys(skeletons) as (typeof name)[]).map((one) => (
          <Text key={one} role="button" onPress={() => setName(one)}>
            {one}
          </Text>
        ))}
      </View>
      <View key={name} style={styles.page}>
        <Skeleton />
      </View>
    </>
  )
}

/**
 * The buttons are made from the kinds themselves, so a new kind gets one without a change here.
 * The last prompt shows the state after a refusal, and is the only one to pass a word to `close`,
 * which then stands beside its button.
 */
export const PermissionPrompt = () => (
  <>
    {Object.values(PermissionPromptKind).map((kind) => (
      <Opener key={kind} title={`权限 ${kind}`}>
        {(isOpen, close) => <Prompt modalVisible={isOpen} type={kind} clickCancel={() => close()} />}
      </Opener>
    ))}
    <Opener title="已拒绝">
      {(isOpen, close) => (
        <Prompt
          modalVisible={isOpen}
          tipDialogVisible
          type={PermissionPromptKind.location}
          clickCancel={() => close('已关闭')}
        />
      )}
    </Opener>
  </>
)

const styles = StyleSheet.create({
  pieces: { alignItems: 'center', rowGap: SH(30), padding: SW(30), backgroundColor: color.white },
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(20), padding: SW(30) },
  page: { backgroundColor: color.white },
})
