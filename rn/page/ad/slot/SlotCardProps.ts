/*
 * The one shape of props that lets different cards stand in one registry.
 */
import type { ResourceSlot } from '@/page/ad/ResourceSlot'

export interface SlotCardProps {
  resourceData: ResourceSlot
}
