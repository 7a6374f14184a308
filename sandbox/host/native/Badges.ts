import { BroadcastEvent_BadgeCallback, BroadcastEvent_BadgeChange } from '@/core/events/eventNames'
import { toJson } from '@/core/host/Json'
import type { BadgeRecord } from '@/core/host/methods/PushMethods'
import type { Emit } from './broadcast'

/** What waits to be seen: by the native tab that shows it, and at the companies. */
export class Badges {
  record: BadgeRecord & Record<string, unknown> = {
    badge: { badges: { item_700: { items: [{ id: 302, count: 2 }] } } },
    company_tab: 3,
    company_tab_dot: 0,
  }

  constructor(private readonly emit: Emit) {}

  /** The member has seen what one of them counts. */
  clear(name: string) {
    this.record = { ...this.record, [name]: 0 }
    this.emit(BroadcastEvent_BadgeChange, { data: toJson(this.record) })
  }

  tell = () => this.emit(BroadcastEvent_BadgeCallback, { data: toJson(this.record) })
}
