import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { PagedList } from '@/components/lists/PagedList'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { settings } from '@/config/settings'
import { usePagedList } from '@/hooks/usePagedList'
import { DeviceInfo } from '@/platform/DeviceInfo'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ArticleRow, ArticleRowsPlaceholder } from './components/ArticleRow'

interface AboutArticleRecord {
  id: Id
  title: string
}

export default function AboutUs() {
  const articles = usePagedList((page, limit) => HomeApi.getAboutUsList<AboutArticleRecord[]>({ page, limit }), [], {
    id: 'id',
  })

  return (
    <View style={CommonStyles.container}>
      <Text role="heading" style={[look.title, styles.heading]}>
        Ovani服务
      </Text>
      <PagedList
        {...articles}
        skeleton={<ArticleRowsPlaceholder />}
        contentContainerStyle={styles.list}
        renderList={({ item: { id, title } }) => (
          <ArticleRow title={title} onPress={() => NavigationService.navigate('AboutInfo', { id, title })} />
        )}
      />
      <View style={styles.imprint}>
        <Icon picture="/home/logo.png" width={140} style={styles.logo} />
        <Text style={look.body}>{DeviceInfo.getVersion()}</Text>
        <Text style={[look.hint, styles.line]}>@Ovani</Text>
        <Text style={[look.hint, styles.line]}>备案号：{settings.siteRecordNumber}</Text>
        <Text style={[look.hint, styles.line]}>{settings.companyCredit}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { margin: SW(30), marginBottom: SH(12) },
  list: { paddingBottom: SW(80) }, // the logo reaches over it
  imprint: { alignItems: 'center', paddingBottom: SH(40), backgroundColor: color.inputBackground },
  logo: {
    marginTop: SW(-70),
    marginBottom: SH(12),
    borderWidth: SW(8),
    borderColor: color.white,
    borderRadius: SW(70),
  },
  line: { marginTop: SH(8) },
})
