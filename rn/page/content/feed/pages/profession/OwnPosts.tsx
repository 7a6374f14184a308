import { usePublishQueue } from '@/page/content/feed/list/queue/usePublishQueue'

/** Shows in its list what the member posts from this page. */
export function OwnPosts(props: Parameters<typeof usePublishQueue>[0]) {
  usePublishQueue(props)
  return null
}
