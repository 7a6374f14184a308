import { record } from '@/core/record/record'
import { idIfAny, number, text } from '@/core/record/values'
import { pings } from '@/page/record/feed/pings'

/** The medal beside somebody's name. */
export const wornMedal = record({ medal_id: idIfAny, medal_name: text, medal_base_image: text })

/** What lies over somebody's avatar. */
export const headwear = record({
  icon_url: text,
  ratio: number,
  aspect_ratio: number,
  left: number,
  top: number,
  target: text,
  click_pings: pings,
})
