import { type Ref, useImperativeHandle, useRef } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import AdCardRouter from '@/page/ad/AdCardRouter'
import type { AdCardHandle, AdItem } from '@/page/ad/AdItem'
import { useAdInView } from '@/page/ad/useAdInView'

interface Props {
  ref?: Ref<AdCardHandle>
  data: AdItem
  /** Among the rows. */
  idx?: number
  /** "gossip_ad" under an anonymous post. */
  type?: string
}

// As comments have it.
const { Ground } = makeParts(tokens => ({ Ground: view({ backgroundColor: tokens['bg-card'] }) }))

/** An ad among comments. Those lists tell their rows nothing: it finds out by itself when it is seen, and it closes itself. */
export function AdCommentCard({ ref, ...ad }: Props) {
  const card = useRef<AdCardHandle>(null)
  useImperativeHandle(ref, () => card.current as AdCardHandle, [])
  const view = useAdInView(card)
  return (
    <Ground ref={view}>
      <AdCardRouter ref={card} {...ad} leavesAlone />
    </Ground>
  )
}
