import type { Context } from 'hono'
import { eggFrames } from '../pictures/egg'
import { eggUrl } from '../pictures/urls'

/** What a comment with an easter egg has in its `easter_egg_config`: frames need whole addresses. */
export const easterEgg = (c: Context) => ({
  name: '开心彩蛋',
  duration: 1400,
  frames: Array.from({ length: eggFrames }, (_, index) => new URL(eggUrl(index + 1), c.req.url).href),
})
