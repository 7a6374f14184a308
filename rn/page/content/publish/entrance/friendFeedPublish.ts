import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { PageContextValue } from '@/core/page/PageContext'
import { openNativePublish } from '@/page/content/publish/entrance/openNativePublish'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { generateFeedHash } from '@/page/record/feed/getItemKey'

/** The host's page for posts to friends. Older hosts lack it. */
export const FRIEND_FEED_NEW_PUB_SCHEMA = 'vornkelto://friendfeedpub'

/** Where on the page the member began, for the records of the publish page. */
export const friendFeedSources = {
  FRIEND_FEED_NEW_PUB_FR_NORMAL_FEED: 'friend_feed_normal',
  FRIEND_FEED_NEW_PUB_FR_QA: 'friend_feed_qa',
  FRIEND_FEED_NEW_PUB_FR_QA_V2: 'friend_feed_qa_v2',
  FRIEND_FEED_NEW_PUB_FR_NORMAL_GUIDE_FEED: 'friend_feed_guide_normal',
  FRIEND_FEED_NEW_PUB_FR_NORMAL_GUIDE_FEED_V2: 'friend_feed_guide_normal_v2',
} as const

export interface FriendFeedTag {
  id?: number | string
  name?: string
}

interface FriendFeedPost {
  title?: string
  target?: string
  container_id: string
  /** The tags to choose from, and those that are chosen. */
  friend_feed_tags?: readonly FriendFeedTag[]
  feed_content_tags?: readonly FriendFeedTag[]
  text_holder?: string
  fr?: string
}

type Page = Pick<PageContextValue, 'react_id'>

export function openFriendFeedPublishPage(page: Page, post: FriendFeedPost) {
  const { title = '', target = '', container_id, friend_feed_tags, feed_content_tags, text_holder, fr } = post
  const tags = { friend_feed_tags, feed_content_tags }
  openNativePublish(page, FRIEND_FEED_NEW_PUB_SCHEMA, { title, target, container_id, ...tags, text_holder, fr })
}

interface LegacyPost {
  title?: string
  text_holder?: string
  /** Tells the records which entrance it was: the post goes to the home feed from each. */
  type: string
}

/** The host's general editor, for hosts without that page. */
export function openLegacyPublishEditor({ react_id }: Page, { title, text_holder, type }: LegacyPost) {
  if (!KeltoNative.showPublish) return
  const hash = generateFeedHash()
  // Scripts of the host find the post by it.
  Object.assign(globalThis, { publishFeedHash: hash })
  const extra_infomation = toJson({
    hash,
    publish_event_name: 'friend_pup_confirm_click',
    publish_event_params: { from: 'friend_list', type },
    fr: 'friend_list',
  })
  KeltoNative.showPublish(
    react_id,
    toJson({
      target: publishTargets.MainPublishTarget,
      title: title || '发动态',
      right_button_text: '发布',
      min_limit: 1,
      max_limit: 250,
      text_holder: text_holder || '分享职场动态，（好友、同行能看到）',
      ui_tag: 0,
      extra_infomation,
      pop: false,
    }),
  )
}
