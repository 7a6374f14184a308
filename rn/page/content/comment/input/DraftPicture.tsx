/*
 * Shows the picture chosen for the draft, with a way to take it out again.
 */
import { observer } from 'mobx-react-lite'
import { ChosenPicture } from '@/components/image/ChosenPicture'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import { localUri } from '@/page/content/comment/input/localUri'

const { Frame } = makeParts(() => ({ Frame: view({ marginTop: 10, marginLeft: 16 }) }))

export const DraftPicture = observer(function DraftPicture({ draft }: { draft: CommentDraft }) {
  // An empty string stands for no picture: onRemove writes '' and the observer then draws null, so
  // the frame's margins go too.
  return draft.picture ? (
    <Frame>
      <ChosenPicture uri={localUri(draft.picture)} onRemove={() => draft.change({ picture: '' })} />
    </Frame>
  ) : null
})
