/*
 * Draws an anonymous post from a card store and ties each tap to its records and the page it
 * opens. The post comes from the store's styleData, while the target, the request id and the mark
 * of having been shown come from the item. Taps are first checked by checkOnline and then run the
 * same functions that the ref hands out. Whoever holds the ref calls onWillShowCard to report the
 * post as seen.
 */
import { observer } from 'mobx-react-lite'
import { useImperativeHandle, useRef } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { readRoute } from '@/core/config/routeFields'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { recordExposeInfo } from '@/core/tracking/exposeRecorder'
import { logV2 } from '@/core/tracking/pingUrls'
import { appendParams } from '@/core/util/urls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import type { AnonymousPostCardStore } from '@/page/content/feed/cards/stores/AnonymousPostCardStore'
import { getImageActionBarData } from '@/page/content/gossip/actions/getImageActionBarData'
import { GossipItemView } from '@/page/content/gossip/card/GossipItemView'
import { checkOnline } from '@/page/post/actions/isOnline'
import type { StoreCardProps } from '@/page/post/FeedCard'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'

const route = record({ page_tab: words })

type Props = StoreCardProps<Pick<AnonymousPostCardStore, 'data' | 'styleData' | 'show_action_bar'>>

const { Tip } = makeParts(tokens => ({
  Tip: text({ marginTop: 8, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/**
 * Kept outside the component so that each draw passes the same object.
 */
const fullWidth = { width: '100%' } as const

/** An anonymous post in lists of card stores. */
export const GossipHostCard = observer(function GossipHostCard({ ref, dataStore, idx, scene }: Props) {
  const context = usePageContext()
  const item = useCardItem(dataStore.data)
  // The empty post stands in while the store has none, so that the reads below give undefined and
  // do not throw.
  const { styleData: gossip = {}, show_action_bar } = dataStore
  const video = useRef<InlineVideoHandle>(null)

  const getPingArgs = () => ({
    feed_id: gossip.id,
    feed_type: 'gossip',
    ftype: 'gossip',
    position: idx,
    request_id: item.request_id,
    tab: gossip.tab,
    topic_id: gossip.topics?.[0]?.id,
    global_topic_id: gossip.global_topics?.[0]?.id,
  })
  const click = (area: number) => logV2(context, EVENT_NAMES.FEED_CLICK, { ...getPingArgs(), action: 'click', area })

  // The query becomes part of the target's address, and the post goes along as data. Without a
  // target nothing opens.
  const openDetail = (query: object = {}) => {
    if (item.config?.target) openSchema(context, appendParams(item.config.target, query), { gossip })
  }
  // Leaves two records, the comment and a click on the text area, before the page opens.
  const onClickComment = () => {
    logV2(context, EVENT_NAMES.FEED_COMMENT, getPingArgs())
    click(FeedClickArea.text)
    openDetail({ keyboard: 1 })
  }
  // The mark is on the item and not in the card, so a card that is mounted again for the same item
  // does not report it twice. It is set last, after the records are sent.
  const onWillShowCard = () => {
    if (item.exposed) return
    logV2(context, EVENT_NAMES.FEED_REFRESH_SHOW, getPingArgs())
    const { page_tab } = readRoute(context.req, route)
    // An empty scene counts as none: then the route's page_tab is used, and without that,
    // explore_list.
    recordExposeInfo({ feed: item, scene: scene || page_tab || 'explore_list' })
    item.exposed = true
  }
  // Without a dependency list the handle is renewed after each draw, so its functions work with
  // the post and the place of the latest one. A list of dependencies would have to name both.
  useImperativeHandle(ref, () => ({
    onWillShowCard,
    getVideoRef: () => video.current,
    getPingArgs,
    openDetail,
    onClickComment,
  }))

  // The check comes first, so a post still on its way leaves no records. The onClickComment of the
  // handle goes without this check and without the guard against double taps.
  const pressComment = useTapOnce(() => {
    if (checkOnline(gossip)) onClickComment()
  })
  const pressCard = useTapOnce(() => {
    if (!checkOnline(gossip)) return
    click(FeedClickArea.text)
    openDetail()
  })

  // One's own post can be deleted but takes no feedback. A post that failed to send can be deleted
  // even if it does not carry is_my_gossip.
  const isOwn = Boolean(gossip.is_my_gossip)
  return (
    <GossipItemView
      gossip={gossip}
      forceToAvatarMode
      forbidIdClick
      disable_subline
      innerStyle={fullWidth}
      show_feedback={!isOwn}
      show_delete_btn={isOwn || gossip.local_task_status === PublishTaskStatus.FAILED}
      actionBarSetting={{ hideActionBar: !show_action_bar }}
      ping_params={{ page_belong: gossip.tab, gid: gossip.id }}
      videoRef={video}
      getActionBarData={() => getImageActionBarData(gossip, item.config?.target)}
      imageClickPing={() => click(FeedClickArea.img)}
      commentAction={pressComment}
      likeAction={liked =>
        logV2(context, EVENT_NAMES.FEED_LIKE, { ...getPingArgs(), action: liked ? 'like' : 'unlike' })
      }
      shareAction={() => logV2(context, EVENT_NAMES.FEED_SPREAD, getPingArgs())}
      logClickAndGotoDetail={pressCard}
    >
      {gossip.unjudged_circle_tip ? <Tip>认证后即可参与圈子讨论</Tip> : null}
    </GossipItemView>
  )
})
