import { ImageBackground, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { circle, scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** Overlapping avatars, the first at the right end, between a title and a row of buttons. */
export const makeAvatarGroup = (content: ViewStyle) =>
  makeParts(() => ({
    ContentWrap: view({ flex: 1, ...content }),
    TitleText: text({ fontSize: scaleSize(36), fontWeight: '500', color: color.gray_900 }),
    SubTitleText: text({ marginTop: scaleSize(12), fontSize: scaleSize(30), color: color.gray_600 }),
    AvatarsWrap: view({ flexDirection: 'row-reverse', marginTop: scaleSize(48) }),
    AvatarImageView: view({
      ...circle(scaleSize(88)),
      marginLeft: scaleSize(-12),
      borderWidth: scaleSize(2),
      borderColor: color.gray_000,
      overflow: 'hidden',
    }),
    AvatarImageBackground: part(ImageBackground, { width: scaleSize(84), height: scaleSize(84) }),
    ButtonsWrap: view({
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: '100%',
      marginTop: scaleSize(80),
    }),
  }))
