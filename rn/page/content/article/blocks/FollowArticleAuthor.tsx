/*
 * Draws the follow button for the author of a feed, reports once that it was seen and each press
 * of it, and sends the change through cue. Without an author's id there is nothing to follow, and
 * nothing is drawn.
 */
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import { cue } from '@/page/network/cue'

const event = 'feed_article_details_cuebtn'

/** Follows who wrote the article. Nobody follows themselves. */
export function FollowArticleAuthor({ feed }: { feed: ArticleFeed }) {
  const context = usePageContext()
  const { id: fid, cue_status, main } = feed
  const uid = main?.u?.id
  if (uid === undefined || isSameId(uid, context.auth_info.u)) return null

  // followed is the state before the press: true is reported as cancel and sent to cue as 0, false
  // is reported as cue and sent as 1.
  const onPressFollow = (followed: boolean) =>
    logV2(context.react_id, event, { cueuid: uid, action: followed ? 'cancel' : 'cue', fid })
  return (
    <ExposureTracker event={event} once click={false} extra={{ cueuid: uid, fid }}>
      <FollowButtonView
        followed={cue_status}
        onPress={onPressFollow}
        fetchFollow={followed => cue(context, uid, followed ? 0 : 1)}
      />
    </ExposureTracker>
  )
}
