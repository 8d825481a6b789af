/*
 * Shows the links of a task as a column of covers, each under its name. Pressing a cover passes
 * its link to `openTaskLink` together with a general title.
 */
import { StyleSheet, View } from 'react-native'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { openTaskLink, type TaskLink } from './tasks'

/** What a task asks the user to look at. */
export default function Advertisement({ list = [] }: { list?: TaskLink[] }) {
  // The default covers a missing list, not one that is null. Keys are positions, which fits rows
  // that hold no state of their own.
  return (
    <Page style={styles.page}>
      {list.map((link, i) => (
        <View key={i} style={styles.link}>
          <Text style={look.heading}>{link.link_name}</Text>
          <Pressable role="link" aria-label={link.link_name} onPress={() => openTaskLink(link, t('Advertisement'))}>
            <Photo uri={link.task_cover} style={styles.cover} />
          </Pressable>
        </View>
      ))}
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  link: { gap: SW(20), paddingTop: SW(30), alignItems: 'center' },
  cover: { width: SW(690), height: SW(166), borderRadius: SW(16) },
})
