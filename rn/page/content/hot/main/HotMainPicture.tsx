/*
 * Draws the topics into a hidden frame for as long as `useSharePicture` returns something for this
 * tab, and nothing otherwise. The hook gets the frame through the ref, captures it and hands the
 * image to the root store.
 */
import { observer } from 'mobx-react-lite'
import { CaptureFrame } from '@/components/image/CaptureFrame'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'
import { HotTopicsPoster } from '@/page/content/hot/main/HotTopicsPoster'
import { useSharePicture } from '@/page/content/hot/useSharePicture'

/** The topics as a picture, drawn while somebody wants to share it. */
export const HotMainPicture = observer(function HotMainPicture({ rootStore }: { rootStore: HotRankStore }) {
  // Has to equal the `tab_name` of this tab, or the hook never starts.
  const picture = useSharePicture(rootStore, 'main')
  return picture ? (
    <CaptureFrame ref={picture.frame} hidden>
      <HotTopicsPoster topics={rootStore.mainListStore.topics} codeUrl={picture.codeUrl} />
    </CaptureFrame>
  ) : null
})
