import { useRef } from 'react'
import { View } from 'react-native'
import { RenderGuard } from '@/components/page/RenderGuard'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { AdCardHandle } from '@/page/ad/AdItem'
import type { ResourceSlot } from '@/page/ad/ResourceSlot'
import ResourceCardRegistry from '@/page/ad/slot/ResourceCardRegistry'
import { useAdInView } from '@/page/ad/useAdInView'

interface Place {
  /** What the slots stand beside. */
  content_id?: number | string
  /** "1" is a post, "2" an anonymous one. */
  content_type?: '1' | '2'
  pageName?: string
}

interface Props extends Place {
  resourceSlots?: readonly ResourceSlot[]
}

const { Still, Tappable } = makeParts(() => ({
  Still: view({ marginHorizontal: 16 }),
  Tappable: touchable({ marginHorizontal: 16 }),
}))

const hasCard = ({ styleName = '' }: ResourceSlot) => Object.hasOwn(ResourceCardRegistry, styleName)

/** Offers and ads beside a content. They bring their own distance below: those that draw nothing leave no gap. */
export const ResourceSlotBlock = ({ resourceSlots = [], ...place }: Props) =>
  resourceSlots.filter(hasCard).map((slot, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its place
    <RenderGuard key={index} name={`resource_slot_${slot.styleName}`} data={slot}>
      {slot.styleName === 'ad' ? <AdSlot {...place} slot={slot} idx={index} /> : <Slot slot={slot} />}
    </RenderGuard>
  ))

function Slot({ slot }: { slot: ResourceSlot }) {
  const context = usePageContext()
  const Card = ResourceCardRegistry[slot.styleName as Exclude<keyof typeof ResourceCardRegistry, 'ad'>]
  const card = <Card resourceData={slot} />
  const target = slot.bizData?.target
  return target ? (
    <Tappable activeOpacity={0.8} onPress={() => openSchemaThrottle(context, target)}>
      {card}
    </Tappable>
  ) : (
    <Still>{card}</Still>
  )
}

/** An ad takes its taps itself, and leaves by itself. */
function AdSlot({ slot, ...place }: Place & { slot: ResourceSlot; idx: number }) {
  const card = useRef<AdCardHandle>(null)
  const view = useAdInView(card)
  return (
    <View ref={view}>
      <ResourceCardRegistry.ad {...place} ref={card} resourceData={slot} />
    </View>
  )
}
