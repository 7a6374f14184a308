import { RenderGuard } from '@/components/page/RenderGuard'
import type { AdCardProps } from '@/page/ad/AdItem'
import { GossipAdCard } from '@/page/ad/card/GossipAdCard'
import { getCouponDisplayData } from '@/page/ad/card/getCouponDisplayData'
import { PostAdCard } from '@/page/ad/card/PostAdCard'
import { StyleAdCard } from '@/page/ad/card/StyleAdCard'
import { type AdRecord, templateId } from '@/page/record/ad/AdRecord'

/** The templates that can be drawn. */
export const validTemplateId: readonly unknown[] = [2, 26, 16, 18, 11, 33, 34, 35, 36, 37, 38, 39, 40]

const banner = 11

/** Whether the ad gets a place: there is a card for it, and something that it can show. */
export function canDrawAd({ template_id, img_list, video, title, brand, coupon }: AdRecord = {}) {
  const template = templateId(template_id)
  const hasMore = video?.url || title || brand || getCouponDisplayData(coupon)
  return validTemplateId.includes(template) && Boolean(img_list?.length || (template !== banner && hasMore))
}

/** Named here and not in a table: each kind is loaded when its first ad is drawn. */
function cardOf(ad?: AdRecord) {
  const template = Number(templateId(ad?.template_id))
  if (!canDrawAd(ad)) return undefined
  if (template === banner) return StyleAdCard
  return template >= 33 && template <= 39 ? GossipAdCard : PostAdCard
}

/** Draws an ad by its template, in whatever list or slot it stands. */
export default function AdCardRouter(props: AdCardProps) {
  const { data, resourceData = data?.resourceData } = props
  const ad = data?.newAdStyle ?? resourceData?.data
  const Card = cardOf(ad)
  if (!Card) return null
  return (
    <RenderGuard name="ad_card" data={ad}>
      <Card {...props} resourceData={resourceData} data={data?.newAdStyle ? data : { ...data, newAdStyle: ad }} />
    </RenderGuard>
  )
}
