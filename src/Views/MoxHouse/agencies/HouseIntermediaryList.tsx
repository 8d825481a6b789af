/*
 * Shows agencies or agents in one paged list, under a search bar with a tab for each kind. The tab
 * and the keywords live in one filter; a change to it makes `usePagedList` ask again with the new
 * fields. Both kinds come from the same request and are told apart row by row with `isAgent`,
 * which picks the card and the id.
 */
import { View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { card } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { int, type Id } from '@/utils/values'
import { isAgent, type Broker } from '../components/brokers'
import { HouseAgencyItem } from './HouseAgencyItem'
import { HouseAgentItem } from './HouseAgentItem'

/**
 * The `type_id` is what the filter sends as `type`, so the numbers must stay those the server
 * knows.
 */
const TABS = [
  { type_id: 1, type_name: t('RealEstateAgency') },
  { type_id: 2, type_name: t('agent') },
]

/** The agencies near the user, or their agents. `type` names the tab. */
export default function HouseIntermediaryList({ type }: { type?: Id }) {
  // A missing or zero `type` opens the first tab.
  const [filter, change] = useFilter({ type: int(type) || 1, keywords: '' })
  // `positionNow` is read at the moment of the request and is not a dependency, so a new position
  // does not reload the list by itself. Agents and agencies carry their ids in different fields,
  // hence the choice in `id`.
  const brokers = usePagedList(
    (page, limit) => HouseApi.intermediaryList<OrAdvert<Broker>[]>({ page, limit, ...positionNow(), ...filter.fields }),
    [filter],
    { id: (row) => (isAgent(row) ? row.agent_id : row.intermediary_id) },
  )
  // Hands over `refresh` because the first request may go out before a position is known.
  useFirstPosition(brokers.refresh)

  return (
    <View style={CommonStyles.container}>
      <SearchBar searchTo={(keywords) => change({ keywords })}>
        <TopTabList
          TopTabList={TABS}
          activeIndex={filter.fields.type}
          handleClick={(pressed) => change({ type: pressed })}
        />
      </SearchBar>
      <PagedList
        {...brokers}
        skeleton={<BrokerPlaceholder />}
        renderList={({ item }) => (
          <RowOrAdvert row={item}>
            {isAgent(item) ? <HouseAgentItem content={item} /> : <HouseAgencyItem content={item} />}
          </RowOrAdvert>
        )}
      />
    </View>
  )
}

const BrokerPlaceholder = () => (
  <View style={card.row}>
    <ImgContent width={168} height={126} radius={12} />
    <View style={card.beside}>
      <Paragraph widths={[70, 40, 60]} />
    </View>
  </View>
)
