/*
 * Mounts a hidden poster of the creators only while the hook hands out a picture, and nothing at
 * other times. The frame's ref and the code's address both come from that hook, the creators from
 * the store.
 */
import { observer } from 'mobx-react-lite'
import { CaptureFrame } from '@/components/image/CaptureFrame'
import { CreatorsPoster } from '@/page/content/hot/creators/CreatorsPoster'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'
import { useSharePicture } from '@/page/content/hot/useSharePicture'

/** The creators as a picture, drawn while somebody wants to share it. */
export const CreatorPicture = observer(function CreatorPicture({ rootStore }: { rootStore: HotRankStore }) {
  const picture = useSharePicture(rootStore, 'creator_rank_list')
  const { winner, list } = rootStore.creatorStore
  return picture ? (
    <CaptureFrame ref={picture.frame} hidden>
      <CreatorsPoster winner={winner} list={list} codeUrl={picture.codeUrl} />
    </CaptureFrame>
  ) : null
})
