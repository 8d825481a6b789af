/*
 * Loads one firm's record and draws its whole page from it: completeness, head with its proofs,
 * address, facts, pictures and introduction. The `id` decides the mode, since 0 adds the owner's
 * foot with its three buttons and any other id leaves it out. Every part reads the same `firm`, so
 * a new load renews them together. Editing gives this page's place to the registration form, while
 * the preview opens the page once more under the firm's `company_id`. Sharing builds its link and
 * its token from the same record.
 */
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { DetailPart, DetailSkeleton, Facts } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { PictureButton } from '@/components/buttons/PictureButton'
import { SmallButton } from '@/components/buttons/small'
import { card, Cut, joined, Line } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { PictureStrip } from '@/components/media/PictureStrip'
import { RichTextView } from '@/components/media/RichTextView'
import { showPictures } from '@/components/media/showPictures'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { FirmType, ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { int, listOf, type Id } from '@/utils/values'
import { CompletenessPanel, type Completeness } from '../components/CompletenessPanel'
import { capitalOf, type EnterpriseDetail } from '../registration/registration'

/**
 * One record serves both the firm's parts and the `CompletenessPanel`, which is why the two types
 * are joined here. The head and the place take it as `Partial`, so they must bear any field being
 * absent.
 */
interface Company extends EnterpriseDetail, Completeness {
  /**
   * Goes into the shared link and token, while `company_id` is what the preview navigates with.
   */
  firm_id?: Id
  company_id?: Id
  /**
   * Handed on to the map as it came, together with `lat`. Nothing here calculates with the two.
   */
  lng?: Id
  lat?: Id
}

/** With it the user's own registration is meant. */
const OWN = 0

/** What an employer has told the platform. Its owner, who comes with the `id` 0, can change, preview and share it. */
export default function AdvertiseCompanyInfo({ id = OWN }: { id?: Id }) {
  // The `id` is the dependency of the load, so another `id` asks for another firm. It is sent as
  // `firm_id`, also when it is 0.
  const company = useLoad(() => RecruitmentApi.companyInfo<Company>({ firm_id: id }), [id], { onReturn: true })
  const { data: firm } = company
  const { replace } = useScreen()
  // An `Id` may be a string as well as a number, so it is turned into a number before the strict
  // comparison. A plain `'0' === 0` would be false and the owner would lose the foot.
  const isOwn = int(id) === OWN
  // Whatever is not `FirmType.company` is worded as a shop. Before the record is there the type
  // isn't known, so the header also looks at `state` and keeps the enterprise's title until the
  // load is ready.
  const isEnterprise = int(firm.firm_type) === FirmType.company
  // Put into the panel's texts: a shop reads 店铺资料完善度 and 求职者会仔细查看贵店铺资料, an enterprise has 企业 in
  // both places.
  const kind = isEnterprise ? '企业' : '店铺'
  // Shared by the panel's button and the foot's first one, so both lead to the same form. The type
  // goes along as the record has it, not as `kind` words it.
  const edit = () => replace('EnterpriseSettlement', { type: firm.firm_type })

  // The foot stands beside `Page`, not within it, and waits for `ready` because its buttons take
  // their ids and type from the record. The basic facts show for each enterprise, but for a shop
  // just to its owner: a shop opened with the id 12 lacks them, with 0 it has them. The capital
  // gets its unit 万 only when there is an amount, so the unit can't stand alone.
  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle={isEnterprise || company.state !== 'ready' ? '企业资料' : '店铺资料'} showLeftBtn type={2} />
      <Page {...company} skeleton={<DetailSkeleton />} style={styles.page}>
        <CompletenessPanel
          of={firm}
          title={`${kind}资料完善度`}
          reason={`求职者会仔细查看贵${kind}资料`}
          improve={edit}
        />
        <Head firm={firm} />
        <Place firm={firm} />
        {(isEnterprise || isOwn) && (
          <DetailPart title="基本信息">
            <Facts
              facts={[
                ['所在城市：', joined('-', firm.province_name, firm.city_name)],
                ['企业性质：', firm.company_quailty],
                ['企业简称：', firm.firm_abbreviation],
                ['公司规模：', firm.company_scale],
                ['所属行业：', firm.company_trade],
                ['注册资金：', capitalOf(firm) && `${capitalOf(firm)}万`],
              ]}
            />
          </DetailPart>
        )}
        {listOf(firm.company_environment).length > 0 && (
          <DetailPart title="公司环境">
            <PictureStrip title="公司环境" pictures={listOf(firm.company_environment)} />
          </DetailPart>
        )}
        {!!firm.company_introduce && (
          <DetailPart title="企业简介">
            <View style={styles.richText}>
              <RichTextView richText={firm.company_introduce} isHeight />
            </View>
          </DetailPart>
        )}
      </Page>
      {isOwn && company.state === 'ready' && (
        <View style={styles.foot}>
          <JoinedButtons
            style={styles.buttons}
            buttons={[
              { title: '重新编辑', ground: color.orange, onPress: edit },
              {
                title: '预览',
                ground: color.ticketColor,
                // An id other than 0 makes `isOwn` false, so the owner sees the page without the
                // foot, as others do.
                onPress: () => NavigationService.navigate('AdvertiseCompanyInfo', { id: firm.company_id }),
              },
              { title: '分享', onPress: () => share(firm) },
            ]}
          />
        </View>
      )}
    </View>
  )
}

/**
 * The longest name, in characters, that still gets `look.title`. A name of 6 keeps it, one of 7
 * changes to `look.cardTitle`. A missing name counts as 0.
 */
const LONG = 6

/**
 * Each proof is drawn only if its list has an entry, so `showPictures` isn't called with an empty
 * list from here.
 */
const Head = ({ firm }: { firm: Partial<Company> }) => {
  // Drops a side that is missing or empty: with the front alone the list has one picture, with
  // neither it is empty and the button goes. The cast states what the filter has ensured.
  const identity = [firm.corporation_front, firm.corporation_back].filter((side) => !!side) as string[]
  // Accepts a single picture, a list or nothing. `'a'` becomes `['a']`, `['a', 'b']` is wrapped
  // and flattened back to `['a', 'b']`, and a missing value ends as `[]`.
  const licences = [firm.business_license ?? []].flat()
  return (
    <View style={[card.row, styles.head]}>
      <Photo uri={firm.logo} name={firm.company_name} style={styles.logo} />
      <View style={card.beside}>
        <Line>
          <Cut lines={2} style={(firm.company_name ?? '').length > LONG ? look.cardTitle : look.title}>
            {firm.company_name}
          </Cut>
          <Icon picture="/moxBenefits/enterprise/certBlue.png" width={32} />
        </Line>
        <Cut style={look.hint}>{joined('  |  ', firm.company_scale, firm.company_trade)}</Cut>
        <Line>
          {/* Only its own company gets to see the card. */}
          {identity.length > 0 && <Proof label="身份证" sign="idCert" pictures={identity} />}
          {licences.length > 0 && <Proof label="资质照片" sign="businessCert" pictures={licences} />}
        </Line>
      </View>
    </View>
  )
}

/**
 * The `sign` is the bare name of a picture in the enterprise folder, so a new kind of proof needs
 * its picture there. The button shows that sign; the proofs themselves open on the press.
 */
const Proof = ({ label, sign, pictures }: { label: string; sign: string; pictures: string[] }) => (
  <PictureButton
    label={label}
    picture={`/moxBenefits/enterprise/${sign}.png`}
    width={54}
    height={40}
    onPress={() => showPictures(pictures)}
  />
)

/**
 * Writes the address from the province down to the detail without separators, and leaves out the
 * street where it would be read twice.
 */
const Place = ({ firm }: { firm: Partial<Company> }) => {
  // With the street 解放路 and the detail 解放路12号 the street is dropped, and with the detail 12号 it is
  // kept. `String` lets the comparison run on missing values too: if both are missing,
  // `'undefined'` starts with itself and the street is empty.
  const { lng, lat, address_detail, street_name } = firm
  // The map names the street in both.
  const street = String(address_detail).startsWith(String(street_name)) ? '' : street_name
  return (
    <DetailPart title="公司地址">
      <Line>
        <Icon picture="/moxBenefits/enterprise/locaTag.png" width={30} />
        <Text style={[look.body, styles.address]}>
          {joined('', firm.province_name, firm.city_name, firm.region_name, street, address_detail)}
        </Text>
        <SmallButton
          onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address: address_detail })}
        >
          <Text style={look.link}>查看地图</Text>
        </SmallButton>
      </Line>
    </DetailPart>
  )
}

/**
 * Length of the share text in characters. An introduction of 40 is cut to its first 27, a shorter
 * one goes whole.
 */
const DESCRIPTION = 27

/**
 * The defaults replace `undefined`, which would otherwise be written into the title as a word. The
 * introduction is caught by `??` instead, so `null` gives an empty text as well. Link and token
 * carry the same `firm_id` and must go on naming the same firm.
 */
const share = ({ firm_id = '', company_name = '', company_introduce }: Partial<Company>) =>
  openShareSheet({
    title: `求职招聘·${company_name}`,
    des: String(company_introduce ?? '').slice(0, DESCRIPTION),
    imgPath: '',
    linkUrl: SharePaths.getPath(14, { company_id: firm_id }),
    share_module: ShareTitleKind.jobs,
    tokenParameter: { jump_id: firm_id, module_type: ShareTokenModule.company },
    notShow: 8,
  })

/**
 * In `head` the `paddingBottom` of 0 wins over the general `padding`, as a single side does in
 * React Native. The parts below bring their own distance.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: SH(40) },
  head: { padding: SW(30), paddingBottom: 0 },
  logo: { width: SW(168), height: SW(168), borderRadius: SW(12) },
  address: { flex: 1 },
  richText: { marginHorizontal: -SW(38) }, // takes back the text's own margin, a twentieth of its width
  foot: {
    alignItems: 'center',
    paddingVertical: SH(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  buttons: { width: SW(690), height: SH(76) },
})
