/*
 * Collects the styled pieces from which a banner is put together; the pieces hold no behaviour of
 * their own. Those with a `square` variant lay its values over their base style when the prop is
 * set.
 */
import { ImageBackground } from 'react-native'
import { BannerCloseStyles } from '@/components/image/BannerCloseStyles'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'

/**
 * The variant moves the cross as well as the corners. Normally it is 16 wide with a padding of 4,
 * which makes 24 to touch, right in the corner. With `square` it is 12 wide without padding, 8
 * away from both edges.
 */
const parts = makeParts(() => ({
  Container: touchable({ alignItems: 'center', justifyContent: 'center' }),
  Image: image({ width: '100%', height: '100%' }),
  BannerContainer: view({}),
  AdBannerMark: view(
    {
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: 28,
      height: 15,
      borderTopLeftRadius: 8,
      borderBottomRightRadius: 8,
      overflow: 'hidden',
    },
    { square: { borderTopLeftRadius: 0, borderBottomRightRadius: 0, overflow: 'visible' } },
  ),
  backgroundADText: part(ImageBackground, {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: '100%',
  }),
  TextAD: text({ fontSize: 10, color: '#FFFFFF' }),
  CloseButtonContainerAD: touchable(
    { position: 'absolute', top: 0, right: 0, padding: 4 },
    { square: { top: 8, right: 8, padding: 0 } },
  ),
  CloseButtonAD: image({ width: 16, height: 16 }, { square: { width: 12, height: 12 } }),
}))

/** The frame of a banner, its mark and three ways to close it. A banner with square corners sets `square` on each. */
export const AdBannerParts = {
  ...parts,
  RoundCloseContainer: BannerCloseStyles.RoundCloseContainer,
  SquareCloseContainer: BannerCloseStyles.SquareCloseContainer,
}
