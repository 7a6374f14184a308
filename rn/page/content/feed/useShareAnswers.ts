import { useBroadcast } from '@/core/events/useBroadcast'
import { setCurrentPage } from '@/core/page/currentPage'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { handleSharePanelChoice } from '@/page/content/post/actions/handleSharePanelChoice'
import {
  functionItemChosen,
  type SharePanelChoice,
  shareChannelChosen,
} from '@/page/content/post/actions/sharePanelChoices'

/** Several lists of one page may answer: the first does. */
const answered = new WeakSet<object>()

/**
 * Does what the member chose in the share panel that a card of this page has opened. The lists of posts do it themselves;
 * any other page without it opens the panel, and shares nothing.
 */
export function useShareAnswers() {
  const context = usePageContext()

  /** What was shared, when it is for this page to do. */
  const take = ({ item, share_menus_context }: SharePanelChoice) => {
    const { page_id, feed, gossip } = share_menus_context.req?.data ?? {}
    if (!isSameId(page_id, context.react_id) || answered.has(item)) return {}
    answered.add(item)
    // The panel's page is about to go: what fails is told on this one.
    setCurrentPage(context)
    return { feed, gossip }
  }

  useBroadcast(shareChannelChosen, choice => {
    const { feed, gossip } = take(choice)
    if (gossip) GossipActions.handleClickShareItem({ gossip_card: gossip, share_data: choice, context })
    if (feed) handleSharePanelChoice({ ...choice, feed, context, delete_auto_close: false })
  })
  useBroadcast(functionItemChosen, choice => {
    const { feed, gossip } = take(choice)
    if (gossip) GossipActions.handleClickFunctionItem({ gossip_card: gossip, item: choice.item, context })
    if (feed) handleSharePanelChoice({ ...choice, feed, context, delete_auto_close: false })
  })
}
