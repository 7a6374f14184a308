import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { ShareQrFooter } from '@/page/content/gossip/share/ShareQrFooter'
import type { HotTopic } from '@/page/content/hot/hotApi'
import { TopicRank } from '@/page/content/hot/main/TopicRank'

const { Ground, Head, Title, Words, Card } = makeParts(() => ({
  Ground: view({ backgroundColor: '#F4F5FA' }),
  Head: part(AngleGradient, {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 232,
    padding: 24,
  }),
  Title: text({ fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: '#FFFFFF' }),
  Words: text({ marginTop: 4, fontSize: 14, lineHeight: 20, color: '#FFFFFF' }),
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

interface Props {
  topics: readonly HotTopic[]
  /** The picture of a code that leads to them. */
  codeUrl: string
}

/** The topics as members share them. */
export const HotTopicsPoster = ({ topics, codeUrl }: Props) => (
  <Ground>
    <Head colors={['#FF5B4A', '#FF8A5C', '#F4F5FA']}>
      <Title>栖栖热榜</Title>
      <Words>职场人此刻都在聊什么</Words>
    </Head>
    <Card>
      <TopicRank topics={topics} isViewShot />
    </Card>
    <ShareQrFooter codeUrl={codeUrl} />
  </Ground>
)
