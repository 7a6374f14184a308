/*
 * Puts together the picture that is shared: a coloured head, the topics on a white card, and a
 * footer with the code. The topics are drawn by the same `TopicRank` as in the live list, with
 * `isViewShot` set, so that rows take no taps and ads appear as plain rows.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ShareQrFooter } from '@/page/content/gossip/share/ShareQrFooter'
import type { HotTopic } from '@/page/content/hot/hotApi'
import { TopicRank } from '@/page/content/hot/main/TopicRank'
import { PosterHead } from '@/page/content/hot/PosterHead'

const { Ground, Card } = makeParts(() => ({
  Ground: view({ backgroundColor: '#F4F5FA' }),
  Card: view({
    marginTop: 110,
    marginHorizontal: 12,
    paddingTop: 10,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  }),
}))

/**
 * The last colour is the one of `Ground`; change them together.
 */
const dawn = ['#FF5B4A', '#FF8A5C', '#F4F5FA']

interface Props {
  topics: readonly HotTopic[]
  /** The picture of a code that leads to them. */
  codeUrl: string
}

/** The topics as members share them. */
export const HotTopicsPoster = ({ topics, codeUrl }: Props) => (
  <Ground>
    <PosterHead title="栖栖热榜" words="职场人此刻都在聊什么" colors={dawn} height={232} />
    <Card>
      <TopicRank topics={topics} isViewShot />
    </Card>
    <ShareQrFooter codeUrl={codeUrl} />
  </Ground>
)
