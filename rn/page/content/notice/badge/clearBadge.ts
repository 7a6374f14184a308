import { openSchema } from '@/core/navigation/openSchema'

/** Tells the host that the member has read what a badge counted, as of the time that the list gave with its answer. */
export function clearBadge(badgeType?: string, updateTime?: string | number) {
  if (badgeType && updateTime) {
    openSchema('', `vornkelto://clearbadge?badges_type=${badgeType}&badges_uptime=${updateTime}`)
  }
}
