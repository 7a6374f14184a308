import { AppConfig } from '@/core/config/AppConfig'
import { readJson, toJson } from '@/core/host/Json'
import type { FeedPublishMethods, PublishMethods, PublishOptions } from '@/core/host/methods/PublishMethods'
import { toQuery } from '@/core/util/query'
import { generateFeedHash } from '@/page/content/feed/model/getItemKey'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import type { HostParts } from '../HostParts'
import { ownRecord } from '../ownRecord'
import type { SendPost } from '../PublishQueue'
import type { networkOf } from './requests'

/** How the host hands posts over to the network. */
export const postSender =
  (ask: ReturnType<typeof networkOf>): SendPost =>
  async text => {
    const response = await ask(`${AppConfig.online_url}host/publish`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: toQuery({ text }),
      add_common_params: true,
    })
    const { feed, error_msg } = await response.json()
    if (!feed) throw new Error(error_msg)
    return feed
  }

/** Where the member writes a post. What the page leaves out has a usual value. */
export function openEditor(host: HostParts, options: Partial<PublishOptions>) {
  const { target = publishTargets.MainPublishTarget, title = '发布', extra_infomation, article_title } = options
  const { hash = generateFeedHash() } = readJson(extra_infomation, {})
  host.overlays.show({
    kind: 'editor',
    title,
    quote: options.quote_text || article_title,
    hint: options.text_holder ?? '',
    text: '',
    button: options.right_button_text ?? '发布',
    least: Number(options.min_limit ?? 1),
    most: Number(options.max_limit ?? 2000),
    onSend: text =>
      host.posts.publish({
        hash: String(hash),
        target,
        text,
        content: contentOf(host, target, text),
        extra: extra_infomation,
      }),
  })
}

const feedTargets: string[] = [
  publishTargets.MainPublishTarget,
  publishTargets.FRIEND_FEED_NEW_PUB_TARGET_NORMAL_FEED,
  publishTargets.FRIEND_FEED_NEW_PUB_TARGET_QA,
]

/** Posts for a feed are cards at once. The others stand in the queue as they were composed. */
function contentOf(host: HostParts, target: string, text: string) {
  const { name, avatar } = ownRecord(host).read() as { name?: string; avatar?: string }
  if (feedTargets.includes(target))
    return { style1: { text, header: { title: name, icon: avatar, avatar_card: { avatar: { icon_url: avatar } } } } }
  return { post_data: { copy_text: text, pub_username: { display_name: name, avatar, username_type: 6 } } }
}

export const publishMethods = (host: HostParts): PublishMethods => ({
  showPublish: (_react_id, options) => openEditor(host, readJson<Partial<PublishOptions>>(options, {})),
})

export const feedPublishMethods = ({ posts }: HostParts): FeedPublishMethods => ({
  getPublishTasks: (_container, mask, target, answer) => answer(toJson({ feeds: posts.find(target, mask) })),
  republishTask: hash => posts.retry(hash),
})
