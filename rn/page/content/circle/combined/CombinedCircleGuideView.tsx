/*
 * Shows the introduction of a circle and a text box with suggestions in place of its posts. When
 * the text box reports success, the first page is loaded anew with the fresh post in it; that
 * reply also renews comboCircleInfo, which decides whether the guide still stands.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'
import { introductionOf } from '@/page/content/circle/combined/circleIntroduction'
import { GuideParts } from '@/page/content/circle/combined/GuideParts'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { configsInit } from '@/page/content/circle/publish/aiColumns'
import { AiTextBox } from '@/page/content/publish/aiText/AiTextBox'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  store: CombinationMainListStore
  rootStore: CompanyCircleRootStore
}

/** A circle that joins several companies opens with the member's first post, which is half written already. */
export const CombinedCircleGuideView = observer(function CombinedCircleGuideView({ store, rootStore }: Props) {
  const { title = '先打个招呼吧', desc = '发出第一条帖子，就能看到大家在聊什么。', contents } = introductionOf(store)
  // Worked out once, so a later introduction does not replace the columns the text box started
  // with.
  const [columns] = useState(() => configsInit(contents ?? []))
  // Kept from this render, so that enter can compare it with the circle selected when the post is
  // online.
  const { selectedWebcid } = rootStore
  const enter = (gossip?: FeedItem) => {
    // The member may have gone to another circle since.
    if (rootStore.selectedWebcid !== selectedWebcid) return
    // Page 0 asks for a first page, whatever page listParams holds. Without a gossip the list is
    // refreshed with no post added. A failure ends in a toast.
    store.refreshList({ ...rootStore.listParams, page: 0 }, gossip && { gossip }).catch(toast_error_handler)
  }
  return (
    <GuideParts.Ground>
      <GuideParts.Title accessibilityRole="header">{title}</GuideParts.Title>
      <GuideParts.Words>{desc}</GuideParts.Words>
      <AiTextBox
        columns={columns}
        combo_circle_id={selectedWebcid}
        onSuccess={({ gossip }) => enter(gossip as FeedItem | undefined)}
      />
    </GuideParts.Ground>
  )
})
