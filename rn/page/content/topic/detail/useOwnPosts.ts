/*
 * While mounted, listens for publish tasks and hands those that are new and belong to the store's
 * topic to takePost, which raises the count and then settles the day's punch card.
 */
import { useEffect } from 'react'
import { toast } from '@/core/message/toast'
import { newPosts } from '@/page/content/publish/queue/newPosts'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import type { GlobalTopicDetailStore } from '@/page/content/topic/detail/GlobalTopicDetailStore'
import { hearTopicPublish } from '@/page/content/topic/detail/hearTopicPublish'
import { dayOf, isWrittenInto, textOf } from '@/page/content/topic/detail/topicPosts'

/** Counts what the member writes into the topic, from whichever page. In some topics a long post punches the day's card. */
export const useOwnPosts = (store: GlobalTopicDetailStore) =>
  useEffect(() => {
    const isNew = newPosts()
    return hearTopicPublish(([post]) => {
      // isNew is asked last, so posts for other topics never reach it.
      if (post && isWrittenInto(post, store.$header_data.id) && isNew(post)) takePost(store, post)
    })
  }, [store])

function takePost(store: GlobalTopicDetailStore, post: PublishTask) {
  store.onAddAFeed()
  const { word_count_limit: least } = store.punch_card_activity_info ?? {}
  if (least === undefined) return
  const today = dayOf()
  const isPunched = store.user_punch_card_info?.punch_card_dates?.includes(today)
  // Length is measured after trimming. With a limit of 10, nine characters bring the toast, unless
  // today is already punched.
  if (textOf(post).trim().length < least && !isPunched) toast('字数不够，未打卡成功')
  else store.punchSuccess(today)
}
