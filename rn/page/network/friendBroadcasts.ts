import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id, number } from '@/core/record/values'
import { contactCardData } from '@/page/record/person/ContactCardData'

/** A member was asked to become a friend. It carries whom, as the asking page names him. */
export const addFriendRequestSent = broadcastOf({ action: 'addFriendRequestSent', data: id })

/** A friend request was accepted. It carries whose. */
export const friendAccepted = broadcastOf({ action: 'acceptFriendSuc', data: id })

/** Two members are friends no more. It carries the other's card. */
export const unfriended = broadcastOf({ action: 'unfriend', data: contactCardData })

/** A request was answered: `done` is 1 when it was accepted, 2 when it was ignored. A profile tells whose it was. */
export const requestAnswered = broadcastOf({ action: 'task_mid_is_done', data: record({ id, done: number, u2: id }) })

const collected = record({ target: id }, 'target')

/** A member was put into the own collection of people, or taken out. */
export const contactCollected = broadcastOf({ action: 'network_contact_collect_add', data: collected })
export const contactUncollected = broadcastOf({ action: 'network_contact_collect_remove', data: collected })

/** A paying member has written to somebody at once, on a web page. */
export const fastContactSent = broadcastOf({ action: 'member_uh_chat_send_success', data: record({ u2: id }, 'u2') })
