import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** The head of a guide: a picture with two lines, and a way out. */
export const GuideHeaderStyles = makeParts(() => ({
  HeaderImageBackground: part(ImageBackground, { alignItems: 'center', height: 188 }),
  HeaderTitle: text({ marginTop: 125, fontSize: 24, lineHeight: 32, fontWeight: '500', color: color.gray_900 }),
  HeaderContent: text({ marginTop: 7, fontSize: 16, lineHeight: 22, color: color.gray_900 }),
  CloseTouchableOpacity: touchable({
    position: 'absolute',
    bottom: 100,
    left: 16,
    width: 36,
    height: 36,
    zIndex: 500,
  }),
  CloseImage: image({ width: 36, height: 36 }),
}))
