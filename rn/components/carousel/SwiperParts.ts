import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A swiper of pictures with curved corners. */
export const SwiperParts = makeParts(() => ({
  SwiperWrap: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: scaleSize(204),
    marginTop: scaleSize(26),
    overflow: 'hidden',
  }),
  SwiperItem: view({ marginHorizontal: scaleSize(40), overflow: 'hidden' }),
  ImageItem: image({ width: '100%', height: scaleSize(204), borderRadius: scaleSize(16) }),
}))
