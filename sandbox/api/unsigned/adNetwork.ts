import { Hono } from 'hono'
import { rewardVideos } from '../../world/rewardVideos'
import type { ApiEnv } from '../ApiEnv'

/** The ad network, which knows no member, and whoever measures for its advertisers. */
export const adNetwork = new Hono<ApiEnv>().basePath('/ads')

adNetwork.get('/ssp/rewardvideo', c => {
  const ad = rewardVideos(c.var.world).get(c.req.query('id') ?? '')
  return c.json({ code: 0, ad_list: ad ? [ad] : [] })
})

/** The smallest picture that there is. */
const dot = Uint8Array.from(atob('R0lGODlhAQABAAAAACwAAAAAAQABAAA='), sign => sign.charCodeAt(0))

adNetwork.get('/track/:event?', c => c.body(dot, 200, { 'content-type': 'image/gif' }))
