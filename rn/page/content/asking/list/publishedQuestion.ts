import { localUri } from '@/page/content/comment/input/localUri'
import type { publishSucceeded } from '@/page/content/publish/publishListeners'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'

type Published = Parameters<typeof publishSucceeded.send>[0]

/** Where questions to the people of a company go. */
export const askingTarget = 'company_pub'

/** The question that the member has just published, if it is one. Its pictures are those of the phone at first. */
export function publishedQuestion({ publish_return_data = {}, images = [], hash }: Published): FeedItem | undefined {
  const { target, feed, hash: returned } = publish_return_data
  if (target !== askingTarget || !feed?.style49) return undefined
  const { imgs } = feed.style49
  const shown = imgs?.map((img, at) => {
    const path = images[at]?.tpath
    return path ? { ...img, turl: localUri(path) } : img
  })
  return {
    ...feed,
    style49: { ...feed.style49, imgs: shown },
    local_task_status: PublishTaskStatus.ONLINE,
    hash: hash ?? returned,
  }
}
