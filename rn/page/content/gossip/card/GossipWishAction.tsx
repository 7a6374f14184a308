/*
 * Shows the score button of a post that has both an id and wish_card_data, and nothing otherwise.
 * WishScore gets a validator and a callback; through the callback a final score is broadcast
 * together with the post's counts.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { WishScore } from '@/page/content/gossip/wish/WishScore'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'
import type { Gossip } from '@/page/record/gossip/Gossip'

const { Row } = makeParts(() => ({ Row: view({ alignItems: 'flex-end', marginTop: 10 }) }))

/** The blessing button of a post that holds a wish. At a new score it alone is drawn again. */
export const GossipWishAction = observer(function GossipWishAction({ gossip }: { gossip: Gossip }) {
  const context = usePageContext()
  const { id, wish_card_data: wish, combo_circle_type } = watchRecord(gossip)
  if (!id || !wish) return null

  // True only when the post is online and requestAuthorize has nothing to ask. The second check is
  // skipped when the first fails.
  const wishValidator = () =>
    checkGossipIsOnline(gossip.local_task_status, true) && !requestAuthorize('LIKE', gossip, context)
  const tellOthers = (injected_value?: number) => {
    if (injected_value === undefined) return
    // Read when the combo ends rather than at render, so the counts go out as they stand then. In
    // the wish data only the score is replaced.
    const { cmts, likes, spreads, mylike } = gossip
    gossipActionChanged.send({ id, cmts, likes, spreads, mylike, wish_card_data: { ...wish, injected_value } })
  }
  return (
    <Row>
      <WishScore
        key={id}
        gid={String(id)}
        initialScore={wish.injected_value}
        isComboCircle={combo_circle_type === 'intern'}
        validator={wishValidator}
        onComboEnd={tellOthers}
      />
    </Row>
  )
})
