/*
 * Draws the server's slots under the post only when their position is exactly 0 and there is at
 * least one. With `pos` 1 or an empty list nothing is rendered, not even a wrapper.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import type { ResourceSlot } from '@/page/ad/ResourceSlot'
import { ResourceSlotBlock } from '@/page/ad/ResourceSlotBlock'

interface Props extends Pick<ComponentProps<typeof ResourceSlotBlock>, 'content_id' | 'content_type' | 'pageName'> {
  detailStore: { resourceSlots: readonly ResourceSlot[]; resourcePosition: number }
}

/** Offers and ads that the server puts right under the post. */
export const DetailSlots = observer(function DetailSlots({ detailStore, ...content }: Props) {
  const { resourceSlots, resourcePosition } = detailStore
  if (resourcePosition !== 0 || resourceSlots.length === 0) return null
  return <ResourceSlotBlock resourceSlots={resourceSlots} {...content} />
})
