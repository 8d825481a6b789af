/*
 * Tells who offers a job, then warns of fraud. The kind of job and the presence of a company name
 * decide between a person's line, a company's block that links to its page, and neither. The
 * warning follows in each case, and its report goes to the caller's `reportTo`.
 */
import { StyleSheet } from 'react-native'
import { Certified } from '@/components/cards/JobCards'
import { Avatar, Cut, Gap, joined, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { JobKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { TipKind } from '../codes'
import { AntiFraudTip } from './AntiFraudTip'

/**
 * Holds a company and a person side by side, with each field optional. Which half is drawn is
 * settled in `JobCompanyRow`.
 */
export interface JobCompany {
  company_id?: Id
  company_name?: string
  is_attestation?: Id
  company_quailty?: string
  company_scale?: string
  company_trade?: string
  address_info?: string
  company_phone?: string
  /** Who has posted the job as a person. */
  user_name?: string
  user_pic?: string
}

interface Props {
  companyInfo?: JobCompany
  /** A `JobKind`. */
  kind: number
  reportTo(): void
}

/** Who offers the job: the way to the company's page, or the person. */
export const JobCompanyRow = ({ companyInfo = {}, kind, reportTo }: Props) => {
  // A quick job shows the person even if a company name came along, and so does another kind
  // without that name. With no `companyInfo` the default `{}` therefore leads here too.
  // `JobKind.worker` is checked first below and gets neither.
  const isPerson = kind === JobKind.quick || !companyInfo.company_name
  return (
    <>
      {kind !== JobKind.worker &&
        (isPerson ? (
          <Line style={styles.block}>
            <Avatar uri={companyInfo.user_pic} />
            <Cut style={look.heading}>{companyInfo.user_name}</Cut>
            <Certified {...companyInfo} />
          </Line>
        ) : (
          <Company {...companyInfo} kind={kind} />
        ))}
      <AntiFraudTip type={TipKind.job} reportTo={reportTo} />
    </>
  )
}

/**
 * What stands under the name depends on the kind: nature, scale and trade for a full-time job, the
 * address for a shop's job if there is one, and nothing for others. `kind` is taken out first, so
 * `Certified` gets the company's fields alone.
 */
const Company = ({ kind, ...company }: JobCompany & { kind: number }) => {
  // The default keeps the link's parameter a defined value when the company has no id.
  const { company_id = '', company_quailty, company_scale, company_trade, address_info } = company
  return (
    <Pressable
      role="link"
      style={styles.block}
      onPress={() => NavigationService.navigate('AdvertiseCompanyDetail', { company_id, jumpFrom: 1 })}
    >
      <Line>
        <Cut style={look.heading}>{company.company_name}</Cut>
        <Certified {...company} />
        <Gap />
        <Icon picture="/zorGroup/more.png" width={15} height={25} />
      </Line>
      {kind === JobKind.fullTime && (
        <Cut style={look.hint}>{joined(' | ', company_quailty, company_scale, company_trade)}</Cut>
      )}
      {kind === JobKind.shop && !!address_info && (
        <Cut lines={2} style={look.hint}>
          地址：{address_info}
        </Cut>
      )}
    </Pressable>
  )
}

/**
 * `block` serves the person's line and the company's link, so both begin at the same margin.
 */
const styles = StyleSheet.create({
  block: { gap: SW(14), paddingHorizontal: SW(30), paddingTop: SW(28) },
})
