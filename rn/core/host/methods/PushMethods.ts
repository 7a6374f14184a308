import type { Json } from '@/core/host/Json'

export interface BadgeRecord {
  badge: { badges: Record<string, { items: object[] }> }
}

/** Notifications from outside of the app, and the counts that they leave. */
export interface PushMethods {
  /** Asks the member to let them through; the scene is where. */
  showPushDialog: (scene: string) => void
  /** Offers a subscription, such as "hot_posts_push_sub". Answers "true" when the member took it. */
  openSubscribeDialog: (react_id: string, kind: string, answer: (subscribed: string) => void) => void
  system_push_status: (react_id: string, answer: (isOn: boolean) => void) => void
  getBadges: (react_id: string, answer: (text: Json<BadgeRecord>) => void) => void
  /** Has the host tell its counts again, as "update.badge.callback". */
  syncBadgeModel: () => void
}
