import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { MessageBell } from '@/components/buttons/MessageBell'
import { MenuCard, type MenuEntry } from '@/components/lists/IconMenuGrid'
import { Icon, Photo } from '@/components/media/Picture'
import type { LoadState } from '@/hooks/useLoad'
import { color, CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

interface Props {
  profile: { state: LoadState; isReloading: boolean; reload(): void }
  /** Asks again for what stands around the profile. */
  refresh(): void
  picture?: string
  /** Of the picture, in design units. */
  width: number
  name?: string
  phone?: string
  /** The main business. */
  area?: string
  agency?: string
  address?: string
  /** Below the profile. */
  children?: ReactNode
  tools: [title: string, entries: MenuEntry[]][]
}

/** Who an agent or an agency is, above their tools. These need no profile, so they don't wait for it. */
export function OfficePage({ profile, refresh, picture, width, children, tools, ...known }: Props) {
  const reload = () => {
    refresh()
    profile.reload()
  }
  return (
    <View style={CommonStyles.greyContainer}>
      <Page isClear reload={reload} isReloading={profile.isReloading} style={styles.page}>
        <View style={[styles.card, styles.profile]}>
          <View style={styles.head}>
            <Photo uri={picture} style={[styles.picture, { width: SW(width) }]} />
            <View style={styles.words}>
              <Text numberOfLines={2} style={look.heading}>
                {known.name}
              </Text>
              <Signed sign="telephone">{known.phone}</Signed>
              {!!known.area && (
                <Text numberOfLines={2} style={look.secondary}>
                  主营：{known.area}
                </Text>
              )}
            </View>
            <MessageBell />
          </View>
          {!!known.agency && <Text style={look.cardTitle}>{known.agency}</Text>}
          <Signed sign="landmark">{known.address}</Signed>
          {profile.state === 'failed' && <FailedView isSmall retry={profile.reload} />}
        </View>
        {children}
        {tools.map(([title, entries]) => (
          <MenuCard key={title} title={title} managerList={entries} />
        ))}
      </Page>
    </View>
  )
}

const Signed = ({ sign, children }: { sign: string; children?: string }) =>
  !!children && (
    <View style={styles.line}>
      <Icon picture={`/MoxHouse/mine/${sign}.png`} width={24} height={28} />
      <Text numberOfLines={2} style={[look.secondary, styles.text]}>
        {children}
      </Text>
    </View>
  )

const styles = StyleSheet.create({
  page: { gap: SW(20), padding: SW(30) },
  card: { borderRadius: SW(16), backgroundColor: color.white },
  // As much as a profile takes, so that the tools don't jump when it comes.
  profile: { gap: SW(16), minHeight: SW(310), padding: SW(24) },
  head: { flexDirection: 'row', gap: SW(20) },
  picture: { height: SW(154), borderRadius: SW(12) },
  words: { flex: 1, minWidth: 0, gap: SW(12) },
  line: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
  text: { flexShrink: 1 },
})
