/*
 * Styles a window through which a row of avatars slides, and the text below. Sizes and the offset
 * come in as props, which small functions turn into styles. The window is 0 by 0 and clips its
 * content, so nothing shows until it gets a width and a height. Its corners are half its height,
 * rounded up: 25 gives 13.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'

/**
 * Shared by several parts: the prop of the same name is handed in, and the style comes out.
 */
const width = (width: number) => ({ width })
const height = (height: number) => ({ height })

/** Avatars that pass by in a window, with a text under them. */
export const AvatarSliderStyles = {
  ...makeParts(() => ({
    Container: view({}),
    AvatarContainerView: view(
      { width: 0, height: 0, justifyContent: 'center', overflow: 'hidden' },
      { width, height: (height: number) => ({ height, borderRadius: Math.ceil(height / 2) }) },
    ),
    SingleAvatarContainer: view({ flexDirection: 'row' }),
    TextContainer: view({ marginTop: 4, overflow: 'hidden' }, { width }),
    AnimatedAvatarSlider: animatedView(
      { flexDirection: 'row', alignItems: 'flex-start' },
      { width, height, marginLeft: (marginLeft: number) => ({ marginLeft }) },
    ),
    AnimatedTextView: animatedView({ flexDirection: 'row' }),
  })),
  styles: StyleSheet.create({
    // The one in the middle lies above its neighbours.
    centerAvatar: { position: 'relative', zIndex: 999 },
    extraAvatar: { position: 'relative', zIndex: 21 },
  }),
}
