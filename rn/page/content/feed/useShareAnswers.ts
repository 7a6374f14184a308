import { useBroadcast } from '@/core/events/useBroadcast'
import { setCurrentPage } from '@/core/page/currentPage'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { isSameId } from '@/core/util/isSameId'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { handleSharePanelChoice } from '@/page/post/actions/handleSharePanelChoice'
import { functionItemChosen, type SharePanelChoice, shareChannelChosen } from '@/page/post/actions/sharePanelChoices'

/** The panels that have been answered: several lists of one page may hear a choice, and each may hear it twice. */
const answered = forRun(() => new Set<string>())

/**
 * Does what the member chose in the share panel that a card of this page has opened. The lists of posts do it themselves;
 * any other page without it opens the panel, and shares nothing.
 */
export function useShareAnswers() {
  const context = usePageContext()

  /** What was shared, when it is for this page to do. */
  const take = ({ share_menus_context: { react_id: panel, req } }: SharePanelChoice) => {
    const { page_id, feed, gossip } = req?.data ?? {}
    if (!isSameId(page_id, context.react_id) || answered().has(panel)) return {}
    answered().add(panel)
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
