import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'

/** A picture that can be tapped, in the caller's size. */
export const TouchableImageStyles = makeParts(() => ({ Container: touchable({}), Image: image({}) }))
