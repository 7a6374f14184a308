/*
 * Puts a picture of hidden text where a line is blurred, and the real children where it is not.
 * The type picks size and picture; for names and base lines the index also picks among several
 * pictures.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import hiddenLine1 from '@/resource/member/hiddenLine1.png'
import hiddenLine2 from '@/resource/member/hiddenLine2.png'
import hiddenLine3 from '@/resource/member/hiddenLine3.png'
import hiddenLine4 from '@/resource/member/hiddenLine4.png'
import hiddenName1 from '@/resource/member/hiddenName1.png'
import hiddenName2 from '@/resource/member/hiddenName2.png'
import hiddenName3 from '@/resource/member/hiddenName3.png'
import hiddenName4 from '@/resource/member/hiddenName4.png'
import hiddenName5 from '@/resource/member/hiddenName5.png'
import hiddenName6 from '@/resource/member/hiddenName6.png'
import hiddenWord from '@/resource/member/hiddenWord.png'

/**
 * Six pictures, taken in turn by index: 7 % 6 = 1 gives `hiddenName2`, and index 6 starts again
 * with `hiddenName1`.
 */
const blur_name_img_map = [hiddenName1, hiddenName2, hiddenName3, hiddenName4, hiddenName5, hiddenName6]
/**
 * Four pictures, so the same index 7 gives 7 % 4 = 3, `hiddenLine4`. The two cycles differ in
 * length, so their pairing changes from card to card for longer.
 */
const blur_other_map = [hiddenLine1, hiddenLine2, hiddenLine3, hiddenLine4]

const { BlurNameImage, BlurBase, BlurPosition, BlurDesc } = makeParts(() => ({
  BlurNameImage: image({ width: 56, height: 24 }),
  BlurBase: image({ width: 136, height: 18 }),
  BlurPosition: image({ width: 80, height: 18 }),
  BlurDesc: image({ width: 80, height: 18, marginTop: 2 }),
}))

interface Props {
  /**
   * Read for truthiness: 0, false and a missing value show the children.
   */
  isBlur?: boolean | number
  type: 'name' | 'base' | 'position' | 'company'
  /** Of the card: neighbours look different. */
  index?: number
  /**
   * Dropped entirely while blurred, so the real text is not rendered beneath the picture.
   */
  children?: ReactNode
}

/**
 * Hidden from screen readers, as the picture has nothing to read out.
 */
const fit = { resizeMode: 'contain', 'aria-hidden': true } as const

/** Stands for a line that the member may not read yet. */
export function BlurPlaceholder({ isBlur, type, index = 0, children }: Props) {
  if (!isBlur) return children
  switch (type) {
    case 'name':
      return <BlurNameImage {...fit} source={blur_name_img_map[index % blur_name_img_map.length]} />
    case 'base':
      return <BlurBase {...fit} source={blur_other_map[index % blur_other_map.length]} />
    case 'position':
      return <BlurPosition {...fit} source={hiddenWord} />
    case 'company':
      return <BlurDesc {...fit} source={hiddenWord} />
    // Reached only by a value outside the declared types; it then shows nothing.
    default:
      return null
  }
}
