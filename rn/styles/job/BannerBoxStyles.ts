import { makeParts } from '@/components/parts/makeParts'
import { netImage, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'

export const BANNER_WIDTH = deviceW - 24

/** A banner that is as high as its page makes it. */
export const BannerBoxStyles = makeParts(() => ({
  Container: view({ width: BANNER_WIDTH, marginTop: 12, marginHorizontal: 12, borderRadius: 8, overflow: 'hidden' }),
  BannerImage: netImage({ width: BANNER_WIDTH, borderRadius: 8 }),
}))
