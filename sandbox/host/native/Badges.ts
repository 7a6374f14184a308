import { BroadcastEvent_BadgeCallback, BroadcastEvent_BadgeChange } from '@/core/events/eventNames'
import { toJson } from '@/core/host/Json'
import type { BadgeRecord } from '@/core/host/methods/PushMethods'
import { companyUrl } from '../../api/pictures/urls'
import { createWorld } from '../../world/createWorld'
import { countNewRequests } from '../../world/friendRequests'
import { broadcast, type Emit } from './broadcast'

/** Under the number of each circle, how many posts are new there. */
const newInCircles: Record<string, number>[] = [
  { type: 9, 302: 2 },
  { type: 8, 10000: 5 },
]

/** What waits to be seen: by the native tab that shows it, at the companies, and from friends. */
export class Badges {
  record: BadgeRecord & Record<string, unknown>

  constructor(
    private readonly emit: Emit,
    member: number,
  ) {
    this.record = {
      badge: {
        badges: { item_700: { items: newInCircles }, item_703: { items: [{ id: 1005, count: 2 }] } },
      },
      company_tab: 3,
      company_tab_dot: 0,
      company_avatar: companyUrl(301),
      is_friend_msg: 2,
      rel_add_friend_request: countNewRequests(createWorld(), member),
    }
  }

  /** The member has seen what one of them counts. */
  clear(name: string) {
    this.change({ [name]: 0 })
    this.emit(BroadcastEvent_BadgeChange, { data: toJson(this.record) })
  }

  /** The member has looked into the circle. */
  clearCircle(circle: string) {
    const { badges } = this.record.badge
    const items = (badges.item_700?.items ?? []).filter(item => !(circle in item))
    this.change({ badge: { badges: { ...badges, item_700: { items } } } })
    this.tell()
  }

  /** The posts of friends have been read. */
  clearFriends() {
    const { item_703: _read, ...badges } = this.record.badge.badges
    this.change({ badge: { badges }, is_friend_msg: 0 })
    this.tell()
  }

  /** What pages tell one another: here or on the web, the member has answered somebody who wants to be a friend. */
  hear(action?: string) {
    if (action === 'task_mid_is_done')
      this.change({ rel_add_friend_request: Math.max(0, Number(this.record.rel_add_friend_request) - 1) })
  }

  tell = () => {
    this.emit(BroadcastEvent_BadgeCallback, { data: toJson(this.record) })
    broadcast(this.emit, BroadcastEvent_BadgeCallback, this.record)
  }

  private change(fields: object) {
    this.record = { ...this.record, ...fields }
  }
}
