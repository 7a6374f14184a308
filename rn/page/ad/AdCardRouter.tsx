import type { ComponentType } from 'react'
import type { AdCardProps } from '@/page/ad/AdItem'
import { StyleAdCard } from '@/page/ad/card/StyleAdCard'

/** The layouts, by the ids that the ad server gives them. */
const cards: [ids: number[], Card: ComponentType<AdCardProps>][] = [[[11], StyleAdCard]]

/** The templates that can be drawn. */
export const validTemplateId = cards.flatMap(([ids]) => ids)

/** Draws an ad by its template, in whatever list or slot it stands. */
export default function AdCardRouter(props: AdCardProps) {
  const ad = props.data?.newAdStyle ?? props.resourceData?.data
  const [, Card] = cards.find(([ids]) => ids.includes(Number(ad?.template_id))) ?? []
  return Card ? <Card {...props} data={{ newAdStyle: ad, ...props.data }} /> : null
}
