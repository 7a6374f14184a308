import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'

/** A banner, and the cross over its corner. */
export const ClosableBannerStyles = makeParts(() => ({
  Content: touchable({ marginBottom: 0 }),
  Image: image({ width: '100%', height: '100%' }),
  CloseImage: image({ position: 'absolute', top: 6, right: 6, width: 16, height: 16 }),
}))
