import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { ratersText, scoreText } from '@/page/content/anonymous/scoring/scoreTexts'
import { chooseMenuEntry } from '@/page/content/gossip/card/chooseMenuEntry'
import { GossipBody } from '@/page/content/gossip/card/GossipBody'
import { GossipHeaderCore } from '@/page/content/gossip/card/GossipHeaderCore'
import { useGossipTaps } from '@/page/content/gossip/card/useGossipTaps'
import type { Gossip, GossipMenuEntry } from '@/page/content/record/gossip/Gossip'

interface Props {
  post: Gossip
  score?: number
  raters?: number
  children?: ReactNode
}

const { Header, Scores, Score, Raters } = makeParts(tokens => ({
  Header: view({ gap: 12, padding: 16 }),
  Scores: view({ flexDirection: 'row', alignItems: 'baseline', gap: 10 }),
  Score: text({ fontSize: 22, fontWeight: 'bold', color: tokens['common-blue'] }),
  Raters: text({ fontSize: 12, color: tokens['common-tertiary'] }),
}))

/** A theme, or something to score, in full, and what its scores come to. */
export const ScoringPostHeader = observer(function ScoringPostHeader({ post, score, raters, children }: Props) {
  const context = usePageContext()
  const gossip = watchRecord(post)
  const { openSharePanel } = useGossipTaps(gossip, {})
  const choose = (unWill: GossipMenuEntry, tip?: string) =>
    chooseMenuEntry({ context, gossip, unWill, tip, shareCard: openSharePanel, closePage: true })
  return (
    <Header>
      <GossipHeaderCore gossip={gossip} showCircleInfo={false} showTime onClickUnwillItem={choose} />
      <GossipBody gossip={withOwnCover(gossip)} />
      <Scores>
        <Score>{scoreText(score)}</Score>
        <Raters>{ratersText(raters)}</Raters>
      </Scores>
      {children}
    </Header>
  )
})

/** The member's own file while the server's copy is on its way. */
function withOwnCover(post: Gossip): Gossip {
  const [cover, ...others] = post.pics ?? []
  const local = cover?.local_url
  return local ? { ...post, pics: [{ ...cover, url: local, turl: local }, ...others] } : post
}
