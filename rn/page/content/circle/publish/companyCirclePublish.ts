/*
 * Opens the post editor for the circle of one company or for one that joins several. Both ways run
 * in the same order: the check of the member's mobile number, the record of the tap, then the
 * settings and the call of `publish`. They share the basic settings and the tap record, but differ
 * in circle type, in what comes back with the post and in the origin they report.
 */
import { logV2 } from '@/core/tracking/pingUrls'
import { type GossipPublishParams, publish } from '@/page/content/publish/entrance/publish'
import { checkOverseaInvalid } from '@/page/person/overseaMobile'

type Id = number | string

export interface CirclePublishOptions
  extends Pick<
    GossipPublishParams,
    'gossip_topics' | 'gossip_source_topics' | 'text_holder' | 'title' | 'circle_ai' | 'burn_after_read'
  > {
  /** The name of the record of the tap. */
  type?: string
  category?: number
  tab_id?: Id
  labels?: unknown
  topic_id?: Id
  position?: Id
  apply_former_circle_tab?: number
  /** Settings of the editor, over all others. */
  publishCheckboxInfo?: object
  /** In the place of what usually comes back with the post. */
  extra_infomation?: object
  combo_circle_id?: Id
  /** "intern" for that of the interns. */
  combo_circle_type?: string
}

const isIntern = ({ combo_circle_type }: CirclePublishOptions) => combo_circle_type === 'intern'

/**
 * Topics and `circle_ai` are strings of JSON, so a missing or empty one becomes an empty list or
 * object in text form. `title` is the fallback when the options bring none.
 */
const settingsOf = (title: string, options: CirclePublishOptions): GossipPublishParams => ({
  gossip_topics: options.gossip_topics || '[]',
  gossip_source_topics: options.gossip_source_topics,
  show_vote: true,
  text_holder: options.text_holder,
  title: options.title || title,
  circle_ai: options.circle_ai || '{}',
})

/**
 * An empty or zero `category` is left out of the record.
 */
function trackTap({ type, category }: CirclePublishOptions, from: object) {
  logV2('', type || 'gossip_pub_click', { ...from, page_config: 'tab_page', ...(category && { category }) })
}

/** Opens the editor for the circle of a company. */
export async function publishCompanyGossip(react_id = '', webcid: Id = '', options: CirclePublishOptions = {}) {
  const { topic_id, category, tab_id, labels } = options
  // Without a position the name of the tap record stands in for it.
  const position = options.position || options.type
  const attempt = { from: 'company_circle', circle_id: webcid, circle_type: 5, topic_id, position }
  // Comes before `trackTap`, so an attempt that is turned down leaves no tap record and opens no
  // editor.
  if ((await checkOverseaInvalid(attempt)).invalid) return
  trackTap(options, { gossip_from: 'circle', company_circle: 1, webcid })

  // Given by the caller, this replaces the whole object and is not merged, so `tab_id`, `labels`
  // and the editor type below are then absent unless the caller includes them.
  const extra_infomation = options.extra_infomation ?? {
    fr: 'circle',
    publish_event_params: { gossip_from: 'company_circle' },
    ...{ tab_id, labels },
    ...(options.apply_former_circle_tab === 1 && { apply_former_circle_tab: 1 }),
    ...(Number(category) === 1 && { editor_type: 'colleague_pub' }),
  }
  const { burn_after_read, publishCheckboxInfo } = options
  // `publishCheckboxInfo` is spread last and wins over title, circle and the read-once setting.
  // `circle_type` and `extra_infomation` are added after it in the next line, so it cannot change
  // those.
  const settings = { ...settingsOf('发同事圈', options), circle_id: webcid, burn_after_read, ...publishCheckboxInfo }
  publish(react_id, webcid, { ...settings, circle_type: 5, extra_infomation }, { from_company_circle: true })
}

/** The same for a circle that joins several companies. */
export async function publishComboCompanyGossip(react_id = '', options: CirclePublishOptions = {}) {
  const { combo_circle_id, combo_circle_type = '', tab_id, labels } = options
  const attempt = { from: 'combo_company_circle', combo_circle_id }
  if ((await checkOverseaInvalid(attempt)).invalid) return
  trackTap(options, { gossip_from: 'combo_circle', combo_circle: 1, combo_circle_id })

  const extra_infomation = options.extra_infomation ?? {
    fr: 'combo_circle',
    publish_event_params: { gossip_from: 'combo_circle' },
    link_card_src: isIntern(options) ? 'combo_circle_intern_post' : 'combo_circle_post',
    ...{ tab_id, labels, combo_id: combo_circle_id },
  }
  // Unlike in the company's circle, the type stands before `publishCheckboxInfo` here and can be
  // overridden by it.
  const circle_type = isIntern(options) ? 8 : 1
  const settings = { ...settingsOf('发组合圈', options), circle_type, ...options.publishCheckboxInfo }
  const origin = { from_company_circle: false, from_combo_circle: true, combo_circle_type }
  // The second argument is empty because a joined circle has no `webcid`; its id travels as
  // `combo_id` in the default `extra_infomation`.
  publish(react_id, '', { ...settings, extra_infomation }, origin)
}
