import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A card that introduces somebody or something: an icon with a name, and a description below. */
export const InfoCardStyles = makeParts(() => ({
  CardBg: view({ backgroundColor: 'transparent' }),
  Card: view({
    marginTop: 8,
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(26),
    borderRadius: scaleSize(16),
    backgroundColor: color.gray_000,
  }),
  InfoWrap: view({ zIndex: 1, flexDirection: 'row' }),
  Icon: image({}),
  InfoText: view({ flex: 1, marginLeft: scaleSize(24) }),
  Name: text({ fontSize: scaleSize(42), lineHeight: scaleSize(54), fontWeight: '500', color: color.gray_900 }),
  More: text({ marginTop: scaleSize(4), fontSize: scaleSize(24), color: color.gray_600 }),
  DesBox: view({ zIndex: 1, marginTop: scaleSize(26) }),
  DesText: text({ marginTop: scaleSize(26), color: color.gray_700 }),
  DesTextLine2: text({ color: color.gray_700 }),
}))
