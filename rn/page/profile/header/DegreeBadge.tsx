/*
 * Turns a distance between two members into a small picture with a spoken name. The lookup falls
 * back to the second degree, and the flag only chooses between an image set within text and one
 * that stands alone.
 */
import { Image } from 'react-native'
import { InlineImage } from '@/components/image/InlineImage'
import degree0 from '@/resource/profile/header/degree0.png'
import degree1 from '@/resource/profile/header/degree1.png'
import degree2 from '@/resource/profile/header/degree2.png'
import degree3 from '@/resource/profile/header/degree3.png'

const degrees = new Map([
  [0, { picture: degree0, name: '本人' }],
  [1, { picture: degree1, name: '一度人脉' }],
  [3, { picture: degree3, name: '三度人脉' }],
])
/**
 * Kept out of the map because it is also the answer for a distance the map does not know: 2, 7 and
 * undefined all end here.
 */
const second = { picture: degree2, name: '二度人脉' }

const size = { width: 27, height: 16 }

/** How near the viewer is to a member. */
export function DegreeBadge({ dist, inline }: { dist?: number; inline?: boolean }) {
  // A distance of 0 is kept as 0 and finds its own entry; only null and undefined become 2.
  const { picture, name } = degrees.get(dist ?? 2) ?? second
  return inline ? (
    <InlineImage source={picture} accessibilityLabel={name} style={size} />
  ) : (
    <Image source={picture} accessibilityLabel={name} resizeMode="contain" style={size} />
  )
}
