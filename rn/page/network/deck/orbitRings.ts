/** A ring of avatars. It turns once in `turnTime`, and is hidden at the end of each turn. */
export interface Ring {
  startAngle: number
  turnTime: number
  opacity: number
  /** The places in the list of avatars that it shows first. */
  slots: readonly number[]
  /** From this place on, it begins again with the first ones. */
  limit: number
  radius: number
  avatarSize: number
}

export const rings: readonly Ring[] = [
  { startAngle: 45, turnTime: 36_000, opacity: 0.5, slots: [0, 1], limit: 26, radius: 218, avatarSize: 48 },
  { startAngle: -45, turnTime: 24_000, opacity: 0.7, slots: [2, 3], limit: 28, radius: 184, avatarSize: 40 },
  { startAngle: 15, turnTime: 16_000, opacity: 0.9, slots: [4], limit: 30, radius: 150, avatarSize: 44 },
]

/** Whom the ring shows in its next turn. */
export const nextSlots = (shown: readonly number[], { slots, limit }: Pick<Ring, 'slots' | 'limit'>) =>
  (shown[0] ?? 0) < limit ? shown.map(slot => slot + 5) : slots
