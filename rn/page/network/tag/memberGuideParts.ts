/*
 * Builds two sets of parts for one membership offer from a single sheet function, which takes a
 * look and gives back a function of theme tokens and darkness. A look sets only the container,
 * content, picture and words; the button is the same in both sets and in both themes. Both sets
 * have the same part names, so one can stand in for the other.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import type { ThemeTokens } from '@/core/theme/Theme'

interface Look {
  container: ViewStyle
  content?: ViewStyle
  picture: ImageStyle
  words: TextStyle
}

/**
 * Each spread follows the defaults, so a look can replace them. The dark colour comes after the
 * look's words and wins over theirs: words of '#ad6500' keep it in light, but take vip-text in
 * dark.
 */
const sheetOf =
  ({ container, content, picture, words }: Look) =>
  (tokens: ThemeTokens, isDark: boolean) => ({
    MemberGuideContainer: view({ alignItems: 'center', backgroundColor: tokens['bg-card'], ...container }),
    MemberGuideContent: view({ alignItems: 'center', justifyContent: 'center', ...content }),
    MemberGuideImage: image(picture),
    MemberGuideText: text({
      fontSize: scaleSize(28),
      fontWeight: '600',
      ...words,
      ...(isDark && { color: tokens['vip-text'] }),
    }),
    MemberGuideButton: touchable({
      alignItems: 'center',
      justifyContent: 'center',
      width: scaleSize(400),
      height: scaleSize(88),
      marginTop: scaleSize(24),
      marginBottom: scaleSize(50),
      borderRadius: scaleSize(44),
      backgroundColor: '#edcd9f',
    }),
    MemberGuideButtonText: text({ fontSize: scaleSize(28), fontWeight: '600', color: '#573300' }),
  })

/** The offer that ends a list. */
export const memberGuideParts = makeParts(
  sheetOf({
    container: { paddingTop: 16 },
    picture: { width: scaleSize(188), height: scaleSize(88) },
    words: { marginTop: scaleSize(16), color: '#ad6500' },
  }),
)

/** The same offer below a list, at the lower edge of the page. */
export const compactMemberGuideParts = makeParts(
  sheetOf({
    container: { width: '100%', paddingTop: 12 },
    content: { flexDirection: 'row', gap: 8 },
    picture: { width: scaleSize(85), height: scaleSize(40) },
    words: { color: '#573300' },
  }),
)
