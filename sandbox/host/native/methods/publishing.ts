/*
 * Takes a post from the page's request to the network. `openEditor` fills in what the page left
 * out, shows the editor and hands the finished post to the queue in `host.posts`. `postSender`
 * makes the function that sends one post, and its rejection carries the reason for a failure. The
 * two tables at the end let pages open the editor, list and retry waiting posts, and set the
 * queue's entrance.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readJson, toJson } from '@/core/host/Json'
import type { FeedPublishMethods, PublishMethods, PublishOptions } from '@/core/host/methods/PublishMethods'
import { toQuery } from '@/core/util/query'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { generateFeedHash } from '@/page/record/feed/getItemKey'
import type { HostParts } from '../HostParts'
import { type Author, authorsFor, containerOf, contentOf, isRealName } from '../newPost'
import { ownRecord } from '../ownRecord'
import type { SendPost } from '../PublishQueue'
import { showGallery } from '../showGallery'
import type { networkOf } from './requests'

/** How the host hands posts over to the network. */
export const postSender =
  (ask: ReturnType<typeof networkOf>): SendPost =>
  async ({ pictures = [], target, text, alias, webcid, gossip_topics, join_article, quote_text }) => {
    const response = await ask(`${AppConfig.online_url}host/publish`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: toQuery({ target, text, alias, pictures, webcid, gossip_topics, join_article, quote_text }),
      add_common_params: true,
    })
    const { feed, gossip, error_msg } = await response.json()
    // Success is judged by the body and not by the HTTP status: with neither a feed nor a gossip
    // in it, the server's message becomes the error.
    if (!feed && !gossip) throw new Error(error_msg)
    return { feed, gossip }
  }

interface EditorOptions extends Partial<PublishOptions> {
  /** Goes before what the member writes. */
  template_id?: number | string
  container_id?: string
}

/** Where the member writes a post. What the page leaves out has a usual value. */
export function openEditor(host: HostParts, options: EditorOptions) {
  const { title = '发布', extra_infomation: extra, article_title } = options
  // A missing id gives NaN, and both 0 and '0' give 0, so none of them makes a prefix. An id of 5
  // makes '【模板 5】'.
  const template = Number(options.template_id) ? `【模板 ${options.template_id}】` : ''
  const usualTarget = template ? publishTargets.TemplatePublishTarget : publishTargets.MainPublishTarget
  // Each default rests on the one before: the template decides the usual target, and the target
  // decides the container. A value from the page goes before both.
  const { target = usualTarget, container_id: container = containerOf(target) } = options
  // A hash sent by the page is kept, so the page can find its post again. The text of `extra`
  // itself is passed on unchanged below.
  const { hash = generateFeedHash(), react_id: publish_react_id, combo_id, join_article } = readJson(extra, {})
  const { gossip_topics } = options
  // `||` lets an empty webcid fall back to the combo_id as well, which `??` would not.
  const webcid = options.webcid || combo_id
  // The names shown and the author looked up in `onSend` come from this one list, so its order
  // must not change in between.
  const authors = authorsFor(target, ownRecord(host).read())
  host.overlays.show({
    kind: 'editor',
    title,
    quote: options.quote_text || article_title || template,
    hint: options.text_holder || '写点工作里的事…',
    text: '',
    button: options.right_button_text ?? '发布',
    least: Number(options.min_limit ?? 1),
    most: Number(options.max_limit ?? 2000),
    names: authors.map(({ name }) => name),
    link: options.show_vote
      ? {
          text: '发起投票',
          target: `CreateVotePage?${toQuery({ webcid, auto_publish_vote: 1, publish_react_id })}`,
        }
      : undefined,
    pickPictures: (count, take) => showGallery(host.overlays, count, take),
    onSend(text, { name = 0, pictures = [] } = {}) {
      const author = authors[name] as Author
      // The content gets the template and the text apart, and the topics as a list. The post for
      // the network has both texts joined and the topics as they came.
      const content = contentOf(target, author, { text, template, pictures, topics: readJson(gossip_topics, []) })
      // A post under the real name carries no alias.
      const alias = isRealName(author) ? undefined : author.name
      // The editor does not wait for the network: from here on the queue sends the post and tells
      // of its progress.
      host.posts.publish({
        ...{ hash: String(hash), container, target, content, extra },
        ...{ text: template + text, alias, pictures, gossip_topics, webcid: webcid ? String(webcid) : undefined },
        ...{ join_article, quote_text: options.quote_text },
      })
    },
  })
}

export const publishMethods = (host: HostParts): PublishMethods => ({
  showPublish: (_react_id, options) => openEditor(host, readJson<Partial<PublishOptions>>(options, {})),
})

export const feedPublishMethods = ({ posts }: HostParts): FeedPublishMethods => ({
  // Mind the order: the page gives the mask before the target, and `find` takes it last.
  getPublishTasks: (container, mask, target, answer) => answer(toJson({ feeds: posts.find(container, target, mask) })),
  republishTask: hash => posts.retry(hash),
  changePublishSchema(_react_id, entrance) {
    // Replaces the former entrance as a whole; nothing is merged.
    posts.entrance = readJson<object>(entrance, {})
  },
})
