import { AppConfig } from '@/core/config/AppConfig'
import { readJson, toJson } from '@/core/host/Json'
import type { FeedPublishMethods, PublishMethods, PublishOptions } from '@/core/host/methods/PublishMethods'
import { toQuery } from '@/core/util/query'
import { uniqueId } from '@/core/util/uniqueId'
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
  const { target = 'publish_feed_v5', title = '发布', extra_infomation: extra, article_title, quote_text } = options
  const { name, avatar } = ownRecord(host).read() as { name?: string; avatar?: string }
  const { hash = uniqueId() } = readJson(extra, {})
  host.overlays.show({
    kind: 'editor',
    title,
    quote: quote_text || article_title,
    hint: options.text_holder ?? '',
    text: '',
    button: options.right_button_text ?? '发布',
    least: Number(options.min_limit ?? 1),
    most: Number(options.max_limit ?? 2000),
    onSend: text =>
      host.posts.publish({ hash, target, extra, style1: { text, header: { title: name, icon: avatar } } }),
  })
}

export const publishMethods = (host: HostParts): PublishMethods => ({
  showPublish: (_react_id, options) => openEditor(host, readJson<Partial<PublishOptions>>(options, {})),
})

export const feedPublishMethods = ({ posts }: HostParts): FeedPublishMethods => ({
  getPublishTasks: (_container, mask, target, answer) => answer(toJson({ feeds: posts.find(target, mask) })),
})
