import { useEffect, useState } from 'react'
import { isSupportSchema } from '@/core/host/isSupportSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import {
  FRIEND_FEED_NEW_PUB_SCHEMA,
  type FriendFeedTag,
  openFriendFeedPublishPage,
  openLegacyPublishEditor,
} from '@/page/content/publish/entrance/friendFeedPublish'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'

/** How the server wants an entrance to look. */
export interface FriendFeedEntrance {
  title?: string
  /** The editor's hint. */
  text?: string
  tag?: readonly FriendFeedTag[]
  tags?: readonly FriendFeedTag[]
}

interface NormalPress {
  item?: FriendFeedEntrance
  fr?: string
  type?: string
  /** The tag that the member has picked. */
  select_item?: FriendFeedTag
}

const question = { title: '问好友', text_holder: '遇到了什么问题？说给好友听听' }

const trackPress = (fields: object) => trackEvent('network_friend_feed_pup_click', fields)

/** What the ways to post to friends do: they open the host's page for it or, on older hosts, its general editor. */
export function useFriendFeedPublish() {
  const context = usePageContext()
  // A tap may come before the answer, and waits for it.
  const [support] = useState(() => isSupportSchema(FRIEND_FEED_NEW_PUB_SCHEMA))
  const [supportNewPubVersion, setSupport] = useState(false)
  useEffect(() => {
    support.then(setSupport)
  }, [support])

  return {
    supportNewPubVersion,

    async onNormalPublishPress({ item, fr, type = '', select_item }: NormalPress) {
      if (!item || !fr) return
      trackPress({ type, tag_id: select_item?.id, tag_name: select_item?.name })
      const { title = '', text: text_holder, tag, tags } = item
      const post = { title: title || '发布动态', text_holder }
      if (!(await support)) return openLegacyPublishEditor(context, { ...post, type: 'normal' })
      openFriendFeedPublishPage(context, {
        ...post,
        target: publishTargets.FRIEND_FEED_NEW_PUB_TARGET_NORMAL_FEED,
        container_id: publishTargets.FRIEND_FEED_NEW_PUB_CONTAINER_ID_NORMAL_FEED,
        fr,
        feed_content_tags: select_item ? [select_item] : [],
        friend_feed_tags: tag ?? tags ?? [],
      })
    },

    async onQaPublishPress({ type, fr }: Pick<NormalPress, 'type' | 'fr'>) {
      trackPress({ type })
      if (!(await support)) return openLegacyPublishEditor(context, { ...question, type: 'QA' })
      openFriendFeedPublishPage(context, {
        ...question,
        target: publishTargets.FRIEND_FEED_NEW_PUB_TARGET_QA,
        container_id: publishTargets.FRIEND_FEED_NEW_PUB_CONTAINER_ID_QA,
        fr,
      })
    },
  }
}
