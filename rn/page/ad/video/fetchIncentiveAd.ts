import { AppConfig } from '@/core/config/AppConfig'
import { record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { parseStranger } from '@/core/request/readReply'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { toQuery } from '@/core/util/query'
import { incentiveAd } from '@/page/ad/video/IncentiveAd'
import { userAgentHeader } from '@/page/post/ad/userAgentHeader'

const slot = record({ ad_list: listOf(incentiveAd) })

/** The ad of a slot with rewarded videos, if it has one. The ad network knows nobody: it learns no more than the slot. */
export async function fetchIncentiveAd(params: object, webviewUserAgent?: string) {
  const url = withoutCredentials(`${AppConfig.ad_network}ssp/rewardvideo?${toQuery(params)}`)
  const reply = await parseStranger(await fetch(url, { method: 'GET', headers: userAgentHeader(webviewUserAgent) }))
  return slot(reply)?.ad_list?.[0]
}
