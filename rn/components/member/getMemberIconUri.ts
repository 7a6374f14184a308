import type { Numeric } from '@/components/member/MemberState'
import { number } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import corner1 from '@/resource/kit/member/corner1.png'
import corner3 from '@/resource/kit/member/corner3.png'

const corners = new Map([
  ...[1, 2, 9].map(kind => [kind, corner1] as const),
  ...[3, 4, 5, 6, 7, 8, 10].map(kind => [kind, corner3] as const),
])

/** The address of the mark on the corner of a member's avatar. Empty for who is none. */
export function getMemberIconUri(mem_id?: Numeric) {
  const picture = corners.get(number(mem_id) ?? 0)
  return picture ? getResourceUri({ url: picture }) : ''
}
