/*
 * Picks a badge by member kind and draws it, on its own or within a text. Several kinds share a
 * picture, and an unknown one gets `badgeNone`, not an empty place.
 */
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native'
import { InlineImage } from '@/components/image/InlineImage'
import type { Numeric } from '@/components/member/MemberState'
import { type MemId, MemName } from '@/components/member/MemId'
import { number } from '@/core/record/values'
import badge1 from '@/resource/kit/member/badge1.png'
import badge3 from '@/resource/kit/member/badge3.png'
import badge4 from '@/resource/kit/member/badge4.png'
import badge7 from '@/resource/kit/member/badge7.png'
import badge8 from '@/resource/kit/member/badge8.png'
import badgeNone from '@/resource/kit/member/badgeNone.png'

/**
 * Kinds 4, 6, 7 and 10 have a badge but no entry in `MemName`, so their label is the general 会员.
 */
const badges: Record<number, ImageSourcePropType> = {
  1: badge1,
  2: badge1,
  9: badge1,
  3: badge3,
  5: badge3,
  6: badge3,
  4: badge4,
  7: badge7,
  8: badge8,
  10: badge8,
}

interface Props extends Partial<ImageProps> {
  mem_id?: Numeric
  /** It stands in a run of text. */
  inline?: boolean
}

const size = { width: 12, height: 12 }

/** The badge beside a member's name. */
export function MemberIcon({ mem_id, inline, style, ...image }: Props) {
  const Picture = inline ? InlineImage : Image
  // The text '9' counts as 9; what cannot be read becomes 0, which has no badge.
  const kind = number(mem_id) ?? 0
  // The order matters: the caller's props replace the defaults before them, while `style` is
  // merged, so a width of 20 gives 20 by 12.
  return (
    <Picture
      source={badges[kind] ?? badgeNone}
      resizeMethod={inline ? undefined : 'resize'}
      accessibilityLabel={MemName[kind as MemId] ?? '会员'}
      {...image}
      style={[size, style]}
    />
  )
}
