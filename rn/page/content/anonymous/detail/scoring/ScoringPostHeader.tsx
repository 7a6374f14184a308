/*
 * Draws the head of a scoring page: the notice, the text, the pictures, then the score with the
 * number of raters, and below them whatever children the caller hands in. The post is read through
 * watchRecord, and all parts take the record that comes back instead of the prop. The score and
 * the raters are worked out by the caller and only put into words here.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import { GossipNotice } from '@/page/content/anonymous/detail/header/GossipNotice'
import { besideAvatar, GossipTextHeader } from '@/page/content/anonymous/detail/header/GossipTextHeader'
import { ratersText, scoreText } from '@/page/content/anonymous/scoring/scoreTexts'
import { getImageActionBarData } from '@/page/content/gossip/actions/getImageActionBarData'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  post: Gossip
  score?: number
  raters?: number
  children?: ReactNode
}

const { Header, Pictures, Scores, Score, Raters } = makeParts(tokens => ({
  Header: view({ gap: 12, padding: 16 }),
  Pictures: view({ marginLeft: besideAvatar }),
  Scores: view({ flexDirection: 'row', alignItems: 'baseline', gap: 10 }),
  Score: text({ fontSize: 22, fontWeight: 'bold', color: tokens['common-blue'] }),
  Raters: text({ fontSize: 12, color: tokens['common-tertiary'] }),
}))

/** A theme, or something to score, in full, and what its scores come to. */
export const ScoringPostHeader = observer(function ScoringPostHeader({ post, score, raters, children }: Props) {
  const gossip = watchRecord(post)
  return (
    <Header>
      <GossipNotice post={gossip} />
      <GossipTextHeader gossip={gossip} />
      {gossip.pics?.length ? (
        <Pictures>
          <FeedImageGrid images={withOwnCover(gossip.pics)} getActionBarData={() => getImageActionBarData(gossip)} />
        </Pictures>
      ) : null}
      <Scores>
        <Score>{scoreText(score)}</Score>
        <Raters>{ratersText(raters)}</Raters>
      </Scores>
      {children}
    </Header>
  )
})

/** The member's own file while the server's copy is on its way. */
function withOwnCover(pics: Gossip['pics'] = []) {
  const [cover, ...others] = pics
  const local = cover?.local_url
  // For an empty list cover is undefined, and the same list goes back.
  return local ? [{ ...cover, url: local, turl: local }, ...others] : pics
}
