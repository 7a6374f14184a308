import { observer } from 'mobx-react-lite'
import { CaptureFrame } from '@/components/image/CaptureFrame'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { ShareQrFooter } from '@/page/content/gossip/share/ShareQrFooter'
import { CreatorRow } from '@/page/content/hot/creators/CreatorRow'
import { TopCreators } from '@/page/content/hot/creators/TopCreators'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'
import { useSharePicture } from '@/page/content/hot/useSharePicture'

const { Ground, Head, Title, Words, List } = makeParts(() => ({
  Ground: view({ backgroundColor: '#FFFFFF' }),
  Head: part(AngleGradient, { position: 'absolute', top: 0, left: 0, right: 0, height: 335, padding: 24 }),
  Title: text({ fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: '#FFFFFF' }),
  Words: text({ marginTop: 4, fontSize: 14, lineHeight: 20, color: '#FFFFFF' }),
  List: view({ marginTop: 102 }),
}))

const sky = ['#3F6BFF', '#9DB6FF', '#FFFFFF']

/** All ranked creators as a picture, drawn while somebody wants to share it. */
export const CreatorPicture = observer(function CreatorPicture({ rootStore }: { rootStore: HotRankStore }) {
  const picture = useSharePicture(rootStore, 'creator_rank_list')
  const { winner, list } = rootStore.creatorStore
  if (!picture) return null
  return (
    <CaptureFrame ref={picture.frame} hidden>
      <Ground>
        <Head colors={sky}>
          <Title>AI 创作者榜</Title>
          <Words>过去 7 天，谁写得最好</Words>
        </Head>
        <List>
          <TopCreators winner={winner} isViewShot />
          {list.map((creator, index) => (
            <CreatorRow key={creator.uid ?? creator.euid} creator={creator} place={index + 4} isViewShot />
          ))}
        </List>
        <ShareQrFooter codeUrl={picture.codeUrl} />
      </Ground>
    </CaptureFrame>
  )
})
