/*
 * Reads which teammates have been in touch with a lead, and records when that history is shown or
 * tapped. The request and the tracking don't depend on each other: doTrack takes a config such as
 * those in TEAM_FOLLOW and picks the event by key.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { ping } from '@/core/tracking/ping'

const followRecord = record({
  /** Who, and what was done. */
  name: text,
  action: text,
  time: text,
  status: text,
})
export interface TeamFollowRecord extends Shaped<typeof followRecord> {}

/**
 * Both fields may be missing, since a failed or unreadable reply ends as an empty record.
 */
const details = record({ list: listOf(followRecord), total: number })

/** Who of the member's team has been in touch with a lead. Never fails: then nothing is known. */
export const getTeamFollowDetails = (u?: number | string, uid2?: number | string): Promise<Shaped<typeof details>> =>
  kt_get('/sdk/member/sale_member/team_follow_details', { u, uid2 }, AppConfig.node).then(
    reply => details(reply) ?? {},
    () => ({}),
  )

interface TrackEvent {
  event_name?: string
  params?: object
}

export interface TrackConfig {
  /** Go into every record. */
  common_params?: object
  show?: TrackEvent
  click?: TrackEvent
}

/**
 * Without a config, a key or an event name nothing is sent. Later fields win: common_params { a: 1
 * } with params { a: 2 } records a as 2, and an event_name in either would replace the event's
 * own.
 */
export function doTrack(config?: TrackConfig, key?: 'show' | 'click') {
  const { event_name, params } = (key && config?.[key]) || {}
  if (event_name) ping({ event_name, ...config?.common_params, ...params })
}

/**
 * satisfies checks the form yet keeps the exact keys for callers. modal has no click, so doTrack
 * with 'click' records nothing for it.
 */
export const TEAM_FOLLOW = {
  normal: {
    show: { event_name: 'app_follow_list.app_follow_list_card.team_follow_history.show' },
    click: { event_name: 'app_follow_list.app_follow_list_card.team_follow_history.click' },
  },
  modal: { show: { event_name: 'app_follow_list.app_follow_list_card.team_follow_detail.show' } },
} satisfies Record<string, TrackConfig>
