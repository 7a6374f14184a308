/*
 * Reports what happens to a request card: its appearance, the member's answer and the highlights
 * on it. The functions build events from the task and the context and send them at once, keeping
 * no state. Which appearance is the first is therefore for the caller to know, and pingFirstShow
 * does not include what pingShow sends.
 */
import type { UserV3 } from '@/core/member/UserV3'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { EXPOSURE_CHANNEL, pingback } from '@/core/tracking/pingback'
import { network_ping_v7 } from '@/page/network/network_ping_v7'
import type { FriendRequestTask } from '@/page/network/request/FriendRequestTask'

/** What the card's records tell beside the request. */
interface TaskPingContext {
  req: Partial<RouteRecord>
  myInfo?: UserV3
  /** How many requests came together, and their ids. */
  listLength?: number
  taskIds?: string
}

/**
 * These numbers differ from the done codes of an outcome, where 1 is accepted and 2 ignored; the
 * two must not be mixed.
 */
export const LightAction = { show: 0, ignore: 1, accept: 2 } as const

export function pingLights(
  { id: task_id, icon_user: contact_uid, lightspots = [] }: FriendRequestTask,
  action: number,
  { req }: TaskPingContext,
) {
  // A card without highlights sends nothing, not even a count of 0. With two highlights, three
  // events go out: one with the number 2, then one for each lightid.
  if (lightspots.length === 0) return
  const common = { req, task_id, contact_uid, action }
  network_ping_v7({ event_name: 'network_friend_message_card_light_number', ...common, number: lightspots.length })
  for (const { lightid } of lightspots) {
    network_ping_v7({ event_name: 'network_friend_message_card_light', ...common, lightid })
  }
}

export const pingEvent = (
  { id: task_id, type: itemType, icon_ktid, cards, member }: FriendRequestTask,
  task_action: string,
  { req, myInfo, listLength, taskIds }: TaskPingContext,
) =>
  network_ping_v7({
    event_name: 'network_common_task_card',
    req,
    task_action,
    listLength,
    taskIds,
    task_id,
    itemType,
    icon_ktid,
    user_status: myInfo?.status,
    task_u2: cards?.id,
    cmf: cards?.cmf,
    mem_st: member?.mem_st ?? 0,
    origin: 'network_home_tab_v7',
  })

/** Each time that the member comes to see the request. */
export function pingShow(task: FriendRequestTask, context: TaskPingContext) {
  pingEvent(task, 'show', context)
  pingLights(task, LightAction.show, context)
}

/** The first time. */
export function pingFirstShow({ icon_ktid: u2, cards }: FriendRequestTask, { req }: TaskPingContext) {
  pingback({ exposure_channel: EXPOSURE_CHANNEL.NETWORK_FRIEND_MESSAGE_CARD_V7_SHOW, u2 })
  // The reminder is reported just for a card that carries a risk text.
  if (cards?.risk_text) network_ping_v7({ event_name: 'cheat_reminder_show', req, u2, remind_page: 'network_tab' })
}
