import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import { localUri } from '@/page/content/comment/input/localUri'

const { Frame, Picture, Remover } = makeParts(tokens => ({
  Frame: view({ alignSelf: 'flex-start', marginTop: 10, marginLeft: 16 }),
  Picture: image({ width: 72, height: 72, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Remover: touchable({
    position: 'absolute',
    top: -6,
    right: -6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  }),
}))

export const DraftPicture = observer(function DraftPicture({ draft }: { draft: CommentDraft }) {
  return draft.picture ? (
    <Frame>
      <Picture source={{ uri: localUri(draft.picture) }} accessibilityLabel="已选图片" />
      <Remover accessibilityLabel="移除图片" hitSlop={8} onPress={() => draft.change({ picture: '' })}>
        <IconPicture kind="close" size={10} color="white" />
      </Remover>
    </Frame>
  ) : null
})
