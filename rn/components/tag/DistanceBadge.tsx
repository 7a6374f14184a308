import { Image } from 'react-native'
import { number } from '@/core/record/values'
import degree1 from '@/resource/kit/badge/degree1.png'
import degree2 from '@/resource/kit/badge/degree2.png'

const degrees = new Map([
  [1, { picture: degree1, name: '一度人脉' }],
  [2, { picture: degree2, name: '二度人脉' }],
])

const atCorner = { position: 'absolute', top: 0, right: 0, width: 20, height: 20 } as const

/** On the corner of a person's row: a friend, or a friend's friend. */
export function DistanceBadge({ dist }: { dist?: number | string | null }) {
  const degree = degrees.get(number(dist) ?? 0)
  return degree ? <Image source={degree.picture} accessibilityLabel={degree.name} style={atCorner} /> : null
}
