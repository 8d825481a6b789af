import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { SearchBar } from '../../../components/bars/SearchBar'
import { ImgContent } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { isOnOffer, openFair, type Fair } from '../../../components/links/jobFairs'
import { PagedList } from '../../../components/lists/PagedList'
import { Photo } from '../../../components/media/Picture'
import { askLogin } from '../../../hooks/askLogin'
import { useAction } from '../../../hooks/useAction'
import { useFilter } from '../../../hooks/useFilter'
import { usePagedList } from '../../../hooks/usePagedList'
import { alert, toast } from '../../../platform/overlays'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { ResumeKind } from '../../../utils/numberings'
import { SW } from '../../../utils/ScreenUtils'
import { FairBadge } from './FairBadge'

const { navigate } = NavigationService

interface ListedFair extends Fair {
  jobFair_pic?: string
  start_time?: string
  end_time?: string
}

export default function AdvertiseJobFair() {
  const [filter, change] = useFilter({ fair_name: '' })
  const fairs = usePagedList(
    (page, limit) => RecruitmentApi.jobFairList<ListedFair[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'jobFair_id' },
  )
  const act = useAction()
  const open = (fair: Fair) =>
    isOnOffer(fair.jobFair_status)
      ? act(async () => (await askLogin()) && openFair(fair, greet))
      : toast('该招聘会已结束!')

  return (
    <>
      <SearchBar searchTo={(fair_name) => change({ fair_name })} />
      <PagedList
        {...fairs}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={Gap}
        skeleton={
          <View style={styles.waiting}>
            <ImgContent width={690} height={380} radius={16} />
          </View>
        }
        renderList={({ item }) => <FairCard jobFairItem={item} handleJobFairClick={() => open(item)} />}
      />
    </>
  )
}

/** For who has neither a résumé nor a company yet. */
const greet = () =>
  alert('参加招聘会', '您想找工作，还是找人才？', [
    { text: '取消' },
    {
      text: '找工作',
      onPress: () => navigate('AdvertiseAddResumeWhite', { type: ResumeKind.fullTime }),
    },
    { text: '找人才', onPress: () => navigate('AdvertiseEntryOptions') },
  ])

const FairCard = ({
  jobFairItem: fair,
  handleJobFairClick,
}: {
  jobFairItem: ListedFair
  handleJobFairClick(): void
}) => (
  <Pressable role="link" style={styles.card} onPress={handleJobFairClick}>
    <Photo uri={fair.jobFair_pic} style={styles.picture} />
    <FairBadge {...fair} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={look.heading}>
        {fair.jobFair_title}
      </Text>
      <Text style={look.hint}>
        时间：{fair.start_time} 至 {fair.end_time}
      </Text>
    </View>
  </Pressable>
)

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  list: { padding: SW(30) },
  gap: { height: SW(30) },
  waiting: { paddingBottom: SW(30) },
  card: {
    borderWidth: 1,
    borderColor: color.borderBottomColor,
    borderRadius: SW(16),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  picture: { height: SW(240) },
  texts: { gap: SW(12), padding: SW(24) },
})
