import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import lock from '@/resource/kit/badge/networkLock.png'

const size = { position: 'absolute', width: 24, height: 24 } as const

const { BadgeCorner, BadgeAvatar } = makeParts(() => ({
  BadgeCorner: image({ ...size, top: 0, left: 0, zIndex: 2 }),
  BadgeAvatar: image({ ...size, top: -6, left: -6, zIndex: 1 }),
}))

interface Props {
  /** The card is locked to the member network. */
  origin_lock?: boolean | number
}

/** In the corner of a person's card. */
export const OriginLockBadgeCorner = ({ origin_lock }: Props) => (origin_lock ? <BadgeCorner {...picture} /> : null)

/** Over the edge of a person's avatar. */
export const OriginLockBadgeAvatar = ({ origin_lock }: Props) => (origin_lock ? <BadgeAvatar {...picture} /> : null)

const picture = { source: lock, accessibilityLabel: '会员人脉' }
