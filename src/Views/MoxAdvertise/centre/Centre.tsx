import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { Counters, Profile, type Counter, type ProfileProps } from '@/components/basics/Profile'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { MenuCard, type MenuEntry } from '@/components/lists/IconMenuGrid'
import { useAppEvent } from '@/hooks/useAppEvent'
import type { LoadState } from '@/hooks/useLoad'
import { useOnReturn } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { SETTLED } from '../components/useSwitchIdentity'

interface Loaded {
  state: LoadState
  isReloading: boolean
}

interface Props {
  /** Decides which face is shown, so nothing is until it has come. */
  identity: Loaded
  /** What else the face shows. */
  records: Loaded[]
  reload(): void
  picture?: string
  name?: string
  badge?: ProfileProps['badge']
  /** By what the user is known here. */
  line?: Id
  /** In percent. */
  completion: { title: string; ratio?: Id; improve(): void }
  counters: Counter[]
  banner: ReactNode
  menu: MenuEntry[]
  others: MenuEntry[]
}

/** What both faces of the recruitment centre share. */
export function Centre(props: Props) {
  const { identity, reload, completion } = props
  const records = [identity, ...props.records]
  useOnReturn(reload)
  useAppEvent(AppEvents.UPDATE_COMPANY_INFO, () => setTimeout(reload, SETTLED))
  const isComplete = completion.ratio === undefined || int(completion.ratio) === 100

  return (
    <Page
      isClear
      reload={reload}
      isReloading={records.some((record) => record.isReloading)}
      state={identity.state === 'loading' ? 'loading' : 'ready'}
      skeleton={<Skeleton />}
      style={styles.page}
    >
      <View>
        <Profile picture={props.picture} name={props.name} badge={props.badge}>
          <View style={styles.line}>
            <Text style={[look.secondary, styles.white]}>{props.line}</Text>
            {!isComplete && (
              <View style={styles.completion}>
                <Text style={[look.secondary, styles.white]}>
                  {completion.title}
                  {completion.ratio}%
                </Text>
                <OutlinedPill title="去完善" tint={color.white} onPress={completion.improve} />
              </View>
            )}
          </View>
        </Profile>
        <Counters counters={props.counters} />
      </View>
      {records.some(({ state }) => state === 'failed') && (
        <FailedView isSmall retry={reload} style={[styles.card, styles.failed]} />
      )}
      {props.banner}
      <Menu title="常用功能" entries={props.menu} />
      <Menu title="其他功能" entries={props.others} />
    </Page>
  )
}

const Menu = ({ title, entries }: { title: string; entries: MenuEntry[] }) =>
  !!entries.length && (
    <View style={styles.menu}>
      <MenuCard title={title} managerList={entries} />
    </View>
  )

const Skeleton = () => (
  <>
    <View style={styles.head} />
    <ImgContent width={690} height={140} radius={16} left={30} />
    <ImgContent width={690} height={420} radius={16} left={30} />
  </>
)

interface BannerProps {
  title: string
  line?: string
  action: string
  onPress(): void
}

export const Banner = ({ title, line, action, onPress }: BannerProps) => (
  <Pressable role="link" onPress={onPress}>
    <LinearGradient colors={['#FF9A55', '#FA6400']} start={[0, 0]} end={[1, 0]} style={styles.banner}>
      <View style={styles.words}>
        <Text style={[look.heading, styles.white]}>{title}</Text>
        {!!line && <Text style={[look.secondary, styles.white]}>{line}</Text>}
      </View>
      <Text style={[look.hint, styles.action]}>{action}</Text>
    </LinearGradient>
  </Pressable>
)

export const menuEntry = (title: string, icon: string, onPress: () => void): MenuEntry => ({
  title,
  icon: `/MoxAdvertise/user/icon_${icon}.png`,
  imgWidth: 68,
  imgHeight: 68,
  onPress,
})

const styles = StyleSheet.create({
  page: { gap: SW(20), paddingBottom: SW(30) },
  head: { height: SW(250) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SW(16) },
  completion: { ...CommonStyles.flexCenter, gap: SW(16) },
  white: { color: color.white },
  card: { marginHorizontal: SW(30), borderRadius: SW(16), backgroundColor: color.white },
  failed: { paddingVertical: SW(30) },
  menu: { marginHorizontal: SW(30) },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    marginHorizontal: SW(30),
    paddingVertical: SW(30),
    paddingHorizontal: SW(24),
    borderRadius: SW(16),
  },
  words: { flex: 1, minWidth: 0, gap: SW(8) },
  action: {
    height: SH(52),
    lineHeight: lineOf(SH(52)),
    textAlignVertical: 'center',
    paddingHorizontal: SW(24),
    borderRadius: SH(26),
    overflow: 'hidden',
    backgroundColor: color.white,
    color: color.orange,
    fontWeight: '700',
  },
})
