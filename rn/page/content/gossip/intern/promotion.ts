import { hasBigCompanyExposureTag } from '@/page/content/gossip/intern/bigCompanyEntry'
import type { Gossip } from '@/page/record/gossip/Gossip'

const hundredMillion = 100_000_000
const tenThousand = 10_000

/** Cut to two decimals, never rounded up: nobody is promised more than there is. */
const inUnits = (count: number, unit: number) => String(Math.floor((count * 100) / unit) / 100)

/** A count without its unit, which `promotionUnit` tells. */
export function formatPromotionCount(count: number) {
  if (count >= hundredMillion) return inUnits(count, hundredMillion)
  return count >= tenThousand ? inUnits(count, tenThousand) : String(count)
}

export function promotionUnit(count: number) {
  if (count >= hundredMillion) return '亿'
  return count >= tenThousand ? '万' : ''
}

/** How far a post has come that is shown in the circle of a company; nothing for any other. */
export function getResumePromotionStats(gossip: Pick<Gossip, 'special_post_info'>) {
  if (!hasBigCompanyExposureTag(gossip)) return
  const { browse_count = 0, view_count = 0, target_circle_name = '' } = gossip.special_post_info ?? {}
  return { browseCount: browse_count, viewCount: view_count, targetCircleName: target_circle_name }
}
