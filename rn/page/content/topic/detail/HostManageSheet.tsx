/*
 * Shows a host's choices for one post in a popup and passes the chosen action on to managePost.
 * The popup is driven through its ref: an effect shows it whenever `opening` changes, and a choice
 * hides it before acting. The list of the topic's pinned posts decides whether the first choice
 * pins or unpins. Pinning is sent at once, while removal goes through a dialog.
 */
import { useEffect, useRef } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { showDialog } from '@/core/message/showDialog'
import { getTopPostsApi } from '@/page/content/topic/api/topicFeedApi'
import { managePost } from '@/page/content/topic/detail/managePost'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isSameItem } from '@/page/record/feed/feedIds'

interface Props {
  item: FeedItem
  topicId?: number | string
  /** Another number opens the sheet once more. */
  opening: number
}

const { Choice, Label } = makeParts(tokens => ({
  Choice: touchable({ alignItems: 'center', justifyContent: 'center', height: 56 }),
  Label: text({ fontSize: 16, color: tokens['common-primary'] }, { isRemoval: { color: tokens['common-red'] } }),
}))

/** What the host of a topic can do with a post: it may have been pinned on another page. */
export function HostManageSheet({ item, topicId = '', opening }: Props) {
  const sheet = useRef<OverlayHandle>(null)
  const pinned = useRecord({ fetcher: () => getTopPostsApi(topicId), filter: opening })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening counts
  useEffect(() => sheet.current?.show(), [opening])

  // Gives back a press handler and runs nothing yet, so it can be called while rendering. Hiding
  // comes first, so that the dialog for a removal is not asked for while the sheet still counts as
  // open.
  const choose = (action: () => void) => () => {
    sheet.current?.hide()
    action()
  }
  // Only the second button has a handler, so 取消 sends nothing. Pinning needs no such question,
  // because the same choice takes it back.
  const remove = () =>
    showDialog('', '移出后，这条内容不再出现在话题里', [
      { text: '取消' },
      { text: '移出', onPress: () => managePost('remove', topicId, item) },
    ])
  return (
    <PopupModal ref={sheet} title="管理内容" footer={null}>
      <RecordLoader record={pinned} wrapperStyle={loader}>
        {({ data = [] }) => {
          // Read from the loaded list and not from the post itself. It decides both the label and
          // the action sent, so the two cannot disagree. Without data the list counts as empty,
          // and the choice is 置顶.
          const isPinned = data.some(isSameItem(item))
          return (
            <>
              <Choice onPress={choose(() => managePost(isPinned ? 'unpin' : 'pin', topicId, item))}>
                <Label>{isPinned ? '取消置顶' : '置顶'}</Label>
              </Choice>
              <Choice onPress={choose(remove)}>
                <Label isRemoval>移出话题</Label>
              </Choice>
            </>
          )
        }}
      </RecordLoader>
    </PopupModal>
  )
}

/** As high as the choices that follow. */
const loader = { minHeight: 112 }
