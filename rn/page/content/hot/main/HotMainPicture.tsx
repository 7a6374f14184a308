import { observer } from 'mobx-react-lite'
import { CaptureFrame } from '@/components/image/CaptureFrame'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ShareQrFooter } from '@/page/content/gossip/share/ShareQrFooter'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'
import { TopicRank } from '@/page/content/hot/main/TopicRank'
import { useSharePicture } from '@/page/content/hot/useSharePicture'

const { Ground, Head, Title, Words, Card } = makeParts(() => ({
  Ground: view({ backgroundColor: '#F4F5FA' }),
  Head: view({
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 232,
    padding: 24,
    experimental_backgroundImage: 'linear-gradient(180deg, #FF5B4A, #FF8A5C 50%, #F4F5FA)',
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

/** The topics as a picture, drawn while somebody wants to share it. */
export const HotMainPicture = observer(function HotMainPicture({ rootStore }: { rootStore: HotRankStore }) {
  const picture = useSharePicture(rootStore, 'main')
  if (!picture) return null
  return (
    <CaptureFrame ref={picture.frame} hidden>
      <Ground>
        <Head>
          <Title>栖栖热榜</Title>
          <Words>职场人此刻都在聊什么</Words>
        </Head>
        <Card>
          <TopicRank topics={rootStore.mainListStore.topics} isViewShot />
        </Card>
        <ShareQrFooter codeUrl={picture.codeUrl} />
      </Ground>
    </CaptureFrame>
  )
})
