import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable } from '@/components/parts/Part'

/** A banner between cards. */
export const BannerStyles = makeParts(() => ({
  BannerContainer: touchable({ height: 98, marginTop: 12, marginHorizontal: 12 }),
  BannerImage: netImage({ width: '100%', height: 98, borderRadius: 8 }),
}))
