import { range } from 'es-toolkit'

export interface SlotPlan {
  first_index: number
  /** The items in the slots, first to last. */
  visible_indices: number[]
  /** Those that wait for a slot, in their order. */
  queue_indices: number[]
  /** -1 where there is none. */
  leaving_index: number
  entering_index: number
}

/** Which items stand in the slots when the one at `first` stands in the first. */
export function computeSlotPlan(first: number, count: number, slots: number): SlotPlan {
  if (count <= 0 || slots <= 0) {
    return { first_index: 0, visible_indices: [], queue_indices: [], leaving_index: -1, entering_index: -1 }
  }
  const wrap = (index: number) => ((index % count) + count) % count
  const order = range(count).map(step => wrap(first + step))
  const visible_indices = order.slice(0, slots)
  const queue_indices = order.slice(slots)
  return {
    first_index: wrap(first),
    visible_indices,
    queue_indices,
    leaving_index: visible_indices[0] ?? -1,
    entering_index: queue_indices[0] ?? -1,
  }
}
