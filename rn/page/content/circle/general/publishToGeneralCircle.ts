/*
 * Opens the post editor for a general circle, either from the circle's own page or from a tab of
 * the host. Both ways read the title, hint, topics, identity and checkbox settings from the
 * circle's store and mix them with what the caller passes. The page waits for a check first and
 * may stop there, while the tab goes straight on.
 */
import { toJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import type { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'
import { type GossipPublishParams, publish } from '@/page/content/publish/entrance/publish'
import { publishGeneralGossip } from '@/page/content/publish/entrance/publishGeneralGossip'
import { checkOverseaInvalid } from '@/page/person/overseaMobile'

type Id = number | string

export interface CirclePost
  extends Pick<GossipPublishParams, 'gossip_topics' | 'gossip_source_topics' | 'text_holder' | 'title'> {
  /** Where the member has tapped. */
  topic_id?: Id
  position?: Id
}

interface Circle {
  store: GeneralCircleStore
  /** The circle, as its route names it. */
  general_circle_id?: Id
  /**
   * The source word. Missing or empty, it becomes 'circle' on the page; the tab does not read it.
   */
  fr?: string
}

/** 0 says that the identity is not to be shown. */
const identityOf = ({ cmtyIdentity }: GeneralCircleStore) =>
  cmtyIdentity === undefined ? undefined : toJson(cmtyIdentity)

/** Opens the editor from the circle's own page. */
export async function publishFromPage(
  page: PageContextValue,
  { store, general_circle_id, fr: from }: Circle,
  tab_id: Id | undefined,
  { topic_id, position, ...options }: CirclePost = {},
) {
  // An attempt that the check finds invalid ends before the click is logged, so the log counts
  // only those that go on to the editor.
  const attempt = { from: 'general_circle', circle_id: general_circle_id, circle_type: 1, topic_id, position }
  if ((await checkOverseaInvalid(attempt)).invalid) return
  const fr = from || 'circle'
  logV2(page, 'gossip_pub_click', { gossip_from: fr, company_circle: -1 })

  // Read after the wait, so that the editor gets what the store holds by then.
  const { publish_title, pub_users_source } = store.circleTop
  // Undefined leaves the key out of the options, while 0 becomes the truthy text '0' and is sent.
  const cmty_identity = identityOf(store)
  // Who wins differs by field: the caller's hint and topics come before the circle's, but the
  // circle's title comes before the caller's. The checkbox settings may replace what stands above
  // them, such as `show_vote`, but not the `circle_type` and `save_identity` below.
  publish(page.react_id, general_circle_id, {
    gossip_topics: options.gossip_topics || '[]',
    gossip_source_topics: options.gossip_source_topics || toJson(store.gossipSourceTopics),
    show_vote: true,
    text_holder: options.text_holder || store.circlePublishHint,
    title: publish_title || options.title,
    pub_users_source,
    ...store.publishCheckboxInfo,
    circle_type: 1,
    save_identity: 1,
    extra_infomation: { fr, tab_id, pub_users_source },
    ...(cmty_identity && { cmty_identity }),
  })
}

/** The same from a tab of the host. */
export function publishFromTab(react_id: string, { store, general_circle_id }: Circle, post: CirclePost = {}) {
  // The circle's hint and title replace those in `post`, even when they are undefined. Source
  // topics from `post` are kept, and '[]' counts as given because it is not an empty text.
  const { pub_users_source, publish_title: title } = store.circleTop
  const params = {
    ...post,
    text_holder: store.circlePublishHint,
    gossip_source_topics: post.gossip_source_topics || toJson(store.gossipSourceTopics),
    cmty_identity: identityOf(store),
    pub_users_source,
    title,
  }
  // The checkbox settings travel apart from the params, and `circle_type` is not forced to 1 here
  // as it is on the page.
  publishGeneralGossip(general_circle_id, react_id, params, store.publishCheckboxInfo)
}
