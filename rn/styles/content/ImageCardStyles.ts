import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A white card: a picture above, and room for words below. */
export const ImageCardStyles = makeParts(() => ({
  Card: touchable({ overflow: 'hidden', borderRadius: scaleSize(16), backgroundColor: color.gray_000 }),
  ContentImage: image({ height: scaleSize(298) }),
  ContentText: view({ paddingTop: scaleSize(24), paddingHorizontal: scaleSize(24) }),
}))
