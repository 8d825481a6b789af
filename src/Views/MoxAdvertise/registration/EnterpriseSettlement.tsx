import { StyleSheet, View } from 'react-native'
import { isLost, quietly, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { PageHeader } from '@/components/bars/PageHeader'
import { Text } from '@/components/basics/Text'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { PhoneRow } from '@/components/forms/PhoneField'
import { PickRow } from '@/components/forms/PickRow'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { ShopClassRow } from '@/components/pickers/ShopClassRow'
import { IdentitySides } from '@/components/upload/CardSide'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { PortraitUploader } from '@/components/upload/PortraitUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { color, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { ActsAs, FirmType, Review } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { firmChoices } from '../components/options'
import type { RecruitIdentity } from '../components/useRecruitIdentity'
import { EMPTY, recordOf, toForm, type EnterpriseDetail, type Form } from './registration'
import { useNameCheck } from './useNameCheck'

/** What each kind calls its own, and the settle-in notice that it agrees to. */
const KINDS = {
  [FirmType.company]: {
    title: t('enterpriseSettlement'),
    firm: '公司',
    holder: '法人',
    notice: '招聘企业入驻须知',
    comeType: 3,
  },
  [FirmType.shop]: { title: t('storeEntry'), firm: '店铺', holder: '负责人', notice: '招聘店铺入驻须知', comeType: 14 },
}

/** A registration keeps its kind, whatever has led here. */
const firmTypeOf = ({ onFile }: Form, type?: Id) =>
  int(onFile.firm_type ?? type) === FirmType.shop ? FirmType.shop : FirmType.company

/** The registration on file or, of who has none, what they have proved. */
async function load(): Promise<Answer<EnterpriseDetail>> {
  const identity = await RecruitmentApi.getUserIdentity<RecruitIdentity>()
  const { is_entry, firm_type } = identity.data ?? {}
  if (identity.code === 200 && isOne(is_entry)) {
    const detail = await RecruitmentApi.companySettledDetail<EnterpriseDetail>()
    return { ...detail, data: { ...detail.data, is_entry, firm_type } }
  }
  if (identity.code !== 200) return { ...identity, data: {} }
  const asked = CommonApi.getUserAuthenticationInfo<{ phone?: string; positive_card?: string; reverse_card?: string }>
  const { phone, positive_card, reverse_card } = (await quietly(() => asked()))?.data ?? {}
  return { ...identity, data: { phone, corporation_front: positive_card, corporation_back: reverse_card } }
}

/** Somebody registers as an employer, sees how that was judged, and corrects what they have sent. */
export default function EnterpriseSettlement({ type }: { type?: Id }) {
  const { closeBelow } = useScreen()
  const editing = useEditForm({
    empty: EMPTY,
    load,
    toForm,
    rules: [[({ is_read }) => is_read === 1, '请阅读并同意Ovani服务协议']],
    async save(form) {
      const send = isOne(form.onFile.is_entry) ? RecruitmentApi.editFirmInfo : RecruitmentApi.addCompanySettled
      const answer = await send(recordOf(form, firmTypeOf(form, type)))
      // Until the review is over there is nobody to act as. If this fails, the registration stands all the same.
      if (answer.code === 200) await quietly(() => RecruitmentApi.changeIdentity({ current_identity: ActsAs.seeker }))
      return answer
    },
    after(_, leave) {
      toast('上传成功')
      AppStore.dispatch(AppActions.setShowRoleSwitch(true)) // once approved, the line's home offers the way back
      emitEvent(AppEvents.UPDATE_SWITCH_IDENTITY)
      emitEvent(AppEvents.UPDATE_COMPANY_INFO)
      closeBelow('AdvertiseEntryOptions') // there is nothing left to choose
      leave()
    },
    otherwise(answer): void {
      tellFailure(answer)
      if (isLost(answer)) editing.retry() // it may be on file by now, and would be refused a second time
    },
  })
  const { form, change, typed, named, pictures } = editing
  const firmType = firmTypeOf(form, type)
  const isShop = firmType === FirmType.shop
  const { title, firm, holder, notice, comeType } = KINDS[firmType]
  const checkName = useNameCheck(editing)

  return (
    <>
      <PageHeader navTitle={title} showLeftBtn type={2} />
      <FormPage editing={editing} title="提交审核">
        <Verdict {...form.onFile} />
        <PortraitUploader title="上传LOGO" uri={form.logo} imageAdd={(logo) => change({ logo })} />
        <TextRow
          title={`*${firm}名称`}
          placeholder="请填写名称"
          {...typed('company_name')}
          onBlur={isShop ? undefined : checkName}
        />
        {!isShop && <TextRow title="公司简称" {...typed('firm_abbreviation')} />}
        {isShop && <ShopClassRow title="*店铺分类" between="-" form={form} change={change} />}
        <TextRow title="*联系人" {...typed('linkman')} />
        <PhoneRow title="*联系电话" {...typed('phone')} />
        {!isShop && (
          <>
            <ChoiceRow {...firmChoices.industry} {...named('company_trade', 'trade_name')} />
            <ChoiceRow {...firmChoices.scale} {...named('company_scale', 'scale_name')} />
            <ChoiceRow {...firmChoices.nature} {...named('company_quailty', 'quailty_name')} />
            <TextRow
              title="注册资金(万)"
              placeholder="请填写金额"
              keyboardType="numeric"
              {...typed('registered_capital')}
            />
          </>
        )}
        <PlaceRow title={`*${firm}地址`} form={form} change={change} />
        <TextPanel title="*详细地址" placeholder="请输入详细地址" {...typed('address_detail')} />
        <TextPanel title={`${firm}简介`} placeholder="输入文字描述......" {...typed('describe')} />
        <FormPart title={`${firm}环境`}>
          <MultiImageUploader {...pictures('company_environment')} />
        </FormPart>
        <FormPart title={`*${holder}身份证照片`}>
          <IdentitySides form={form} change={change} />
        </FormPart>
        <FormPart title="*资质照片">
          <MultiImageUploader maxLength={6} cropping={false} {...pictures('business_img')} />
        </FormPart>
        <AgreementTick
          title={notice}
          comeType={comeType}
          is_read={form.is_read}
          readFn={(is_read) => change({ is_read })}
        />
      </FormPage>
    </>
  )
}

const VERDICTS = new Map([
  [Review.waiting, '您提交的资料正在审核中,请耐心等待审核结果'],
  [Review.approved, '您提交的认证已通过'],
  [Review.refused, '资料审核失败,原因如下：'],
])

function Verdict({ examine_result, examine_info }: EnterpriseDetail) {
  const isRefused = int(examine_result) === Review.refused
  const verdict = VERDICTS.get(int(examine_result))
  return (
    !!verdict && (
      <View style={styles.verdict}>
        <Text style={[look.body, styles.words, isRefused && styles.refused]}>{verdict}</Text>
        {isRefused && !!examine_info && <Text style={[look.secondary, styles.words]}>{examine_info}</Text>}
      </View>
    )
  )
}

interface PlaceProps {
  title: string
  form: Form
  change(place: Partial<Form>): void
}

const PlaceRow = ({ title, form, change }: PlaceProps) => (
  <PickRow
    title={title}
    value={form.province_name + form.city_name + form.region_name}
    placeholder="请选择省市县区"
    onPress={() =>
      NavigationService.navigate('SelectAddressByMap', {
        returnData: ({ pname, cityname, adname, address, name }) =>
          change({
            province_name: pname,
            city_name: cityname,
            region_name: adname,
            street_name: address,
            address_detail: `${address} ${name}`,
          }),
      })
    }
  />
)

const styles = StyleSheet.create({
  verdict: {
    gap: SH(8),
    marginTop: SH(24),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  words: { lineHeight: ST(40) },
  refused: { color: color.orange },
})
