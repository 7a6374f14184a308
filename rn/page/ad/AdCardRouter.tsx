import type { AdCardProps } from '@/page/ad/AdItem'
import { templateId } from '@/page/ad/AdRecord'
import { GossipAdCard } from '@/page/ad/card/GossipAdCard'
import { PostAdCard } from '@/page/ad/card/PostAdCard'
import { StyleAdCard } from '@/page/ad/card/StyleAdCard'

/** The templates that can be drawn. */
export const validTemplateId: readonly unknown[] = [2, 26, 16, 18, 11, 33, 34, 35, 36, 37, 38, 39, 40]

/** Named here and not in a table: each kind is loaded when its first ad is drawn. */
function cardOf(template?: number) {
  if (!validTemplateId.includes(template)) return undefined
  if (template === 11) return StyleAdCard
  return template && template >= 33 && template <= 39 ? GossipAdCard : PostAdCard
}

/** Draws an ad by its template, in whatever list or slot it stands. */
export default function AdCardRouter(props: AdCardProps) {
  const { data, resourceData } = props
  const ad = data?.newAdStyle ?? resourceData?.data
  const Card = cardOf(templateId(ad?.template_id))
  return Card ? <Card {...props} data={data?.newAdStyle ? data : { ...data, newAdStyle: ad }} /> : null
}
