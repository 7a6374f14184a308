import { vw393 } from '@/components/scale/design750'

/** A length of the 393-wide drawing. */
export const px2dpBy393 = vw393
