/*
 * Puts the whole ranking under a poster head and above the footer with the code, built from the
 * same cards and rows as the live list.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ShareQrFooter } from '@/page/content/gossip/share/ShareQrFooter'
import type { CreatorRankStore } from '@/page/content/hot/creators/CreatorRankStore'
import { CreatorRow } from '@/page/content/hot/creators/CreatorRow'
import { TopCreators } from '@/page/content/hot/creators/TopCreators'
import { PosterHead } from '@/page/content/hot/PosterHead'

const { Ground, List } = makeParts(() => ({
  Ground: view({ backgroundColor: '#FFFFFF' }),
  List: view({ marginTop: 102 }),
}))

const sky = ['#3F6BFF', '#9DB6FF', '#FFFFFF']

/**
 * The order matters in both: the cards take their look from the position in winner, and the rows
 * count index + 4, so list has to begin with the fourth creator.
 */
interface Props extends Pick<CreatorRankStore, 'winner' | 'list'> {
  /** The picture of a code that leads to them. */
  codeUrl: string
}

/** All ranked creators as members share them. */
export const CreatorsPoster = ({ winner, list, codeUrl }: Props) => (
  <Ground>
    <PosterHead title="AI 创作者榜" words="过去 7 天，谁写得最好" colors={sky} height={335} />
    <List>
      <TopCreators winner={winner} isViewShot />
      {list.map((creator, index) => (
        <CreatorRow key={creator.uid ?? creator.euid} creator={creator} place={index + 4} isViewShot />
      ))}
    </List>
    <ShareQrFooter codeUrl={codeUrl} />
  </Ground>
)
