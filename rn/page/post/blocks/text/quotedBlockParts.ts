/*
 * Turns the theme's tokens into four styled parts for quoted content: a tappable frame, an author
 * line, body text and a small centred square. In light mode the colours are fixed values, and in
 * dark mode they come from the tokens.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** What somebody else wrote, in a thin frame under a post. */
export const quotedBlockParts = makeParts((tokens, isDark) => {
  // Author and body text share this grey, so a change here moves both together.
  const quiet = isDark ? tokens['common-tertiary'] : '#AFB1BC'
  return {
    Wrap: touchable({
      marginTop: 11,
      paddingHorizontal: 12,
      paddingVertical: 11,
      borderWidth: 0.5,
      borderColor: isDark ? tokens['common-disabled'] : '#D1D3DE',
      borderRadius: 4,
    }),
    Author: text({ marginBottom: 5, fontSize: 12, color: quiet }),
    BaseText: text({ marginRight: 1, fontSize: 15, color: quiet }),
    BaseArea: view({
      alignItems: 'center',
      justifyContent: 'center',
      width: 36,
      height: 36,
      borderRadius: 2,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F4F5FA',
    }),
  }
})
