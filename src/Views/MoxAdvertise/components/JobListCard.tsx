/*
 * Draws one quick job as a link with its wage, time and poster, and a call button inside. The
 * press on the card and the one on the button work on the same job.
 */
import { Text } from '@/components/basics/Text'
import { CallButton, Certified, openCallable, Pinned, Wage, type CallableJob } from '@/components/cards/JobCards'
import { card, Cut, Gap, Line, Marker, Pill, Tag } from '@/components/cards/listing'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { int, isOne } from '@/utils/values'

/** A quick job, as this line's own lists show it: who has posted it matters more than where it is. */
export function JobListCard(props: CallableJob) {
  // The props are kept whole because `openCallable` takes all of them, while the card's own parts
  // need just the job.
  const { jobItem: job } = props
  // A `firm_id` of 0 marks a person. It chooses both the tag and the name: a person shows
  // `username`, or `firm_name` if that is missing or empty, and a firm shows `company_name`.
  const isPerson = int(job.firm_id) === 0
  return (
    <Pressable role="link" style={[card.column, card.hairline]} onPress={() => openCallable(props)}>
      <Line>
        <Marker uri={job.share_cover_pic} />
        {isOne(job.is_top_info) && <Pinned />}
        <Cut style={look.heading}>{job.job_name}</Cut>
        <Gap />
        <Wage>{job.money_area}</Wage>
      </Line>
      <Text style={look.time}>{job.lately_time}</Text>
      <Line>
        <Tag style={card.outlinedTag}>{isPerson ? '个人' : '企业'}</Tag>
        <Cut>{isPerson ? job.username || job.firm_name : job.company_name}</Cut>
        <Certified {...job} />
        <Gap />
        <CallButton job={job}>
          <Pill>拨打电话</Pill>
        </CallButton>
      </Line>
    </Pressable>
  )
}
