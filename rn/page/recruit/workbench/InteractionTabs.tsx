/*
 * Offers two lists as tabs: people who can be written to, and visitors of the positions. The
 * chosen one follows from `filter.job_application_type`, so a press asks the owner for the list
 * and keeps no state here. A red dot marks a tab whose badge count is above zero.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import { INAPPROPRIATE_TAB } from '@/page/recruit/talent/applicantTabs'
import { Row, Tab, TabText } from '@/page/recruit/workbench/filterTabParts'
import { CANCHAT_TYPE, type ListFilter, VISITOR_TYPE } from '@/page/recruit/workbench/workbenchLists'

interface Props {
  filter: ListFilter
  /**
   * Counts by tab. A missing record or count shows no dot, like 0.
   */
  badgeData?: { can_chat_badge?: number; job_visitor_badge?: number }
  fetchData: (params: ListFilter) => void
}

const { Dot } = makeParts(tokens => ({
  Dot: view({
    position: 'absolute',
    top: 4,
    right: 6,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: tokens['common-red'],
  }),
}))

/**
 * `as const` keeps `badge` a literal, which lets it index `badgeData` with type checks.
 */
const interactionTabs = [
  { key: INAPPROPRIATE_TAB.CANCHAT, type: CANCHAT_TYPE, name: '可以聊', badge: 'can_chat_badge', event: 'talk_enable' },
  {
    key: INAPPROPRIATE_TAB.VISITOR,
    type: VISITOR_TYPE,
    name: '职位访客',
    badge: 'job_visitor_badge',
    event: 'jd_visitor',
  },
] as const

/** Who can be written to, and who has looked at the positions. */
export function InteractionTabs({ filter, badgeData = {}, fetchData }: Props) {
  const inappropriateNoChatClick = ({ type, badge, event }: (typeof interactionTabs)[number]) => {
    // Tells whether the tab had a dot when it was pressed: a count of 3 gives 0, while 0 or no
    // count gives 1.
    const is_read = Number(!badgeData[badge])
    fetchData({ job_application_type: type })
    ping(`job_index_recruiter.interaction.${event}.click`, { is_read })
  }
  return (
    <Row accessibilityRole="tablist">
      {interactionTabs.map(tab => {
        // Without a `job_application_type` in the filter neither tab is chosen, and both can be
        // pressed.
        const isChosen = filter.job_application_type === tab.type
        return (
          <Tab
            key={tab.key}
            accessibilityRole="tab"
            aria-selected={isChosen}
            chosen={isChosen}
            onPress={() => isChosen || inappropriateNoChatClick(tab)}
          >
            <TabText chosen={isChosen}>{tab.name}</TabText>
            {badgeData[tab.badge] ? <Dot /> : null}
          </Tab>
        )
      })}
    </Row>
  )
}
