import { acceptPublishTaskUpdate } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Tells whether a post has come a step further. News may come twice: lists do not mind, but the member would. */
export function newSteps() {
  const steps = new Map<string, FeedItem>()
  return ([post]: readonly FeedItem[]) => {
    const last = steps.get(String(post?.hash)) ?? {}
    if (!post || !acceptPublishTaskUpdate(last, post)) return false
    steps.set(String(post.hash), post)
    return last.local_task_status !== post.local_task_status
  }
}
