/*
 * Draws the page with what outsiders write about one company, which `webcid` in the route names.
 * GossipListView asks for pages through getList and draws the entries with OutsideCard.
 */
import { Page } from '@/components/page/Page'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { CompanyGossipListItem } from '@/page/content/anonymous/list/CompanyGossipListItem'
import { GossipListView } from '@/page/content/anonymous/list/GossipListView'
import { getOutsideGossipApi } from '@/page/content/anonymous/list/outsideApi'
import type { FeedCardMap, FeedCardProps } from '@/page/post/FeedCard'
import type { Gossip } from '@/page/record/gossip/Gossip'

const route = record({ webcid: text })

const OutsideCard = ({ ref, feedData, position }: FeedCardProps) => (
  <CompanyGossipListItem
    ref={ref}
    gossip={feedData as Gossip}
    index={position}
    gossip_from="outside_circle"
    comments_orderby_mode={1}
    markRead
  />
)
/**
 * Made once outside the component, so the view gets the same map at each render and not a new
 * object.
 */
const cards: FeedCardMap = { gossip: OutsideCard }

/** What people from outside say of a company. */
export default function GossipOutsideCircle() {
  const { webcid } = useRoute(route)
  return (
    <Page pageTitle="圈外人怎么说">
      <GossipListView
        feedCardMap={cards}
        emptyText="还没有圈外人聊起这家公司"
        getList={async ({ page }) => {
          // The answer calls its posts `data` while the view expects `list`. The company goes
          // along with each page asked for.
          const { data: list, remain, request_id } = await getOutsideGossipApi({ webcid, page })
          return { list, remain, request_id }
        }}
      />
    </Page>
  )
}
