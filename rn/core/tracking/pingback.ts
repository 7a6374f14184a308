import { ping } from '@/core/tracking/ping'

/** The lists in which people are shown, as the server knows them. */
export const EXPOSURE_CHANNEL = {
  FEED_DETAIL_AUTHOR: 'feed_detail_author',
  FEED_NEW_ECONOMY_LIST: 'feed_new_economy_list',
  FEED_NOTICE_LIST: 'feed_notice_list',
  NETWORK_ACQUAINT_MANAGE_ACQUAINT_TAB: 'network_acquaint_manage_acquaint_tab',
  NETWORK_ACQUAINT_MANAGE_NOTCARE_TAB: 'network_acquaint_manage_notcare_tab',
  NETWORK_ACQUAINT_MANAGE_OTHER_TAB: 'network_acquaint_manage_other_tab',
  NETWORK_FRIEND_MESSAGE_CARD_V7_SHOW: 'network_friend_message_card_v7_show',
  NETWORK_RECOMMEND: 'nofr_recommend',
  TALENT_BANK_CANDIDATE_TRENDS: 'talent_bank_candidate_trends',
}

interface Exposure {
  exposure_channel?: string
  /** The member shown. */
  u2?: string | number
  [field: string]: unknown
}

/** Reports that a person was shown in a list, by one record or by the channel and the rest. */
export function pingback(exposure: Exposure): void
export function pingback(channel: string, fields?: Exposure): void
export function pingback(exposure: string | Exposure, fields: Exposure = {}) {
  const record = typeof exposure === 'string' ? { exposure_channel: exposure, ...fields } : exposure
  ping('profile_exposure', record)
}
