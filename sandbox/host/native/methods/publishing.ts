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
  async ({ text, isAnonymous }) => {
    const response = await ask(`${AppConfig.online_url}host/publish`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: toQuery({ text, anonymous: Number(isAnonymous) }),
      add_common_params: true,
    })
    const { feed, gossip, error_msg } = await response.json()
    if (!feed && !gossip) throw new Error(error_msg)
    return { feed, gossip }
  }

interface EditorOptions extends Partial<PublishOptions> {
  /** Goes before what the member writes. */
  template_id?: number | string
}

/** Where the member writes a post. What the page leaves out has a usual value. */
export function openEditor(host: HostParts, options: EditorOptions) {
  const { title = '发布', extra_infomation: extra, article_title } = options
  const template = Number(options.template_id) ? `【模板 ${options.template_id}】` : ''
  const usualTarget = template ? publishTargets.TemplatePublishTarget : publishTargets.MainPublishTarget
  const { target = usualTarget } = options
  const { hash = generateFeedHash() } = readJson(extra, {})
  const isCard = feedTargets.includes(target)
  host.overlays.show({
    kind: 'editor',
    title,
    quote: options.quote_text || article_title || template,
    hint: options.text_holder ?? '',
    text: '',
    button: options.right_button_text ?? '发布',
    least: Number(options.min_limit ?? 1),
    most: Number(options.max_limit ?? 2000),
    tick: isCard ? undefined : { text: '匿名发布', isTicked: false },
    onSend(text, isAnonymous) {
      const content = isCard ? cardOf(host, text, template) : composed(host, text, isAnonymous)
      host.posts.publish({ hash: String(hash), target, text: template + text, isAnonymous, content, extra })
    },
  })
}

/** Posts for a feed are cards at once. The others stand in the queue as they were composed. */
const feedTargets: string[] = [
  publishTargets.MainPublishTarget,
  publishTargets.TemplatePublishTarget,
  publishTargets.FRIEND_FEED_NEW_PUB_TARGET_NORMAL_FEED,
  publishTargets.FRIEND_FEED_NEW_PUB_TARGET_QA,
]

const authorOf = (host: HostParts) => ownRecord(host).read() as { name?: string; avatar?: string }

function cardOf(host: HostParts, text: string, template: string) {
  const { name, avatar } = authorOf(host)
  const header = { title: name, icon: avatar, avatar_card: { avatar: { icon_url: avatar } } }
  const config = { my_feed: 1, can_delete: 1, show_action_bar: 1 }
  return { config, style1: { text, header }, ...(template && { template_data: { text: template } }) }
}

function composed(host: HostParts, text: string, isAnonymous: boolean) {
  const { name, avatar } = authorOf(host)
  const author = isAnonymous
    ? { display_name: '匿名同事', username_type: 1 }
    : { display_name: name, avatar, username_type: 6 }
  return { post_data: { copy_text: text, pub_username: author } }
}

export const publishMethods = (host: HostParts): PublishMethods => ({
  showPublish: (_react_id, options) => openEditor(host, readJson<Partial<PublishOptions>>(options, {})),
})

export const feedPublishMethods = ({ posts }: HostParts): FeedPublishMethods => ({
  getPublishTasks: (_container, mask, target, answer) => answer(toJson({ feeds: posts.find(target, mask) })),
  republishTask: hash => posts.retry(hash),
  changePublishSchema(_react_id, entrance) {
    posts.entrance = readJson<object>(entrance, {})
  },
})
