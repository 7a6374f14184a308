import { readJson, toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { PublishOptions } from '@/core/host/methods/PublishMethods'
import { toast } from '@/core/message/toast'
import { circlePublishTarget } from '@/page/content/publish/queue/publishTargets'

type Id = number | string

/** What the host's editor for anonymous posts is told. Texts that hold records are read by the host as JSON. */
export interface GossipPublishParams {
  title?: string
  text_holder?: string
  /** The topics that are chosen, and those to choose from. */
  gossip_topics?: string
  gossip_source_topics?: string
  show_vote?: boolean
  circle_type?: number
  circle_id?: Id
  circle_ai?: string
  /** Of a page that shows the post while it is on its way. */
  target?: string
  burn_after_read?: unknown
  /** Where the names come from under which the member may write, and whether the choice is kept. */
  pub_users_source?: unknown
  save_identity?: unknown
  cmty_identity?: string
  /** The caller's own. It comes back with the finished post. */
  extra_infomation?: object | string
  [setting: string]: unknown
}

/** From which kind of circle the editor is opened. */
interface PublishOrigin {
  from_company_circle?: boolean
  from_combo_circle?: boolean
  /** "intern", or nothing. */
  combo_circle_type?: string
}

/**
 * Opens the host's editor for an anonymous post in a circle; without one it goes to everybody. `publishSucceeded` tells
 * when it is online, with the `react_id` of the page in its extra information.
 */
export function publish(react_id = '', circle: Id = '', params: GossipPublishParams = {}, origin: PublishOrigin = {}) {
  if (!KeltoNative.showPublish) return toast('请更新版本')
  const { extra_infomation, target = circlePublishTarget, ...settings } = params
  const extra = typeof extra_infomation === 'string' ? readJson<object>(extra_infomation, {}) : extra_infomation
  KeltoNative.showPublish(
    react_id,
    toJson<PublishOptions>({
      right_button_text: '发布',
      min_limit: 1,
      max_limit: 2000,
      ui_tag: 0,
      pop: false,
      ...settings,
      ...origin,
      webcid: circle,
      target,
      extra_infomation: toJson({ ...extra, react_id, webcid: circle }),
    }),
  )
}
