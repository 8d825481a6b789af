/*
 * Draws one company of a list as a card that is a link as a whole. Its lines depend on the data:
 * facts, address and jobs each vanish when they don't apply, so cards differ in height. Pressing
 * it opens the company's detail by `company_id`.
 */
import { StyleSheet, View } from 'react-native'
import { Certified } from '@/components/cards/JobCards'
import { card, Cut, joined, Line, Marker } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'

export interface CompanyListItem {
  /**
   * The one field that must be there, because the link is made from it.
   */
  company_id: Id
  logo?: string
  share_cover_pic?: string
  company_name?: string
  /**
   * Reaches `Certified` through the spread of the whole company and isn't named in the card's own
   * code.
   */
  is_attestation?: Id
  /** 1 an enterprise, 2 a shop. */
  firm_type?: Id
  company_quailty?: string
  company_trade?: string
  company_scale?: string
  address_info?: string
  /** The names of the jobs that it offers. */
  job_info?: string[]
}

export function CompanyCard({ companyInfo: company }: { companyInfo: CompanyListItem }) {
  // Made a list first, so that a company without jobs can be counted and joined as well. `['厨师',
  // '司机']` reads 在招职位：厨师、司机, and an empty list leaves no line.
  const jobs = listOf(company.job_info)
  const open = () =>
    NavigationService.navigate('AdvertiseCompanyDetail', { company_id: company.company_id, jumpFrom: 1 })

  // The line with nature, trade and scale is for the `firm_type` 1. A shop, which has 2, goes
  // without it even if those fields are filled.
  return (
    <Pressable role="link" style={[card.row, card.hairline, styles.card]} onPress={open}>
      <Photo uri={company.logo} name={company.company_name} style={styles.logo} />
      <View style={card.beside}>
        <Line>
          <Marker uri={company.share_cover_pic} />
          <Cut style={look.cardTitle}>{company.company_name}</Cut>
          <Certified {...company} />
        </Line>
        {isOne(company.firm_type) && (
          <Cut>{joined(' | ', company.company_quailty, company.company_trade, company.company_scale)}</Cut>
        )}
        {!!company.address_info && (
          <Line>
            <Icon picture="/common/addressIcon.png" width={24} height={28} />
            <Cut style={look.hint}>{company.address_info}</Cut>
          </Line>
        )}
        {jobs.length > 0 && <Cut>在招职位：{jobs.join('、')}</Cut>}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: SW(24) }, // as all cards of this line
  logo: { width: SW(160), height: SW(160), borderRadius: SW(12) },
})
