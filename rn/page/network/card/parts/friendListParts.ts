import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** A list of friends that shows only the first ones until it is unfolded. */
export const friendListParts = makeParts((tokens, isDark) => {
  const color = isDark ? tokens['common-secondary'] : '#6e727a'
  return {
    FriendListContainer: view({ width: '100%' }),
    ExpandButtonWrapper: touchable({
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      paddingTop: 6,
      paddingHorizontal: 6,
      paddingBottom: 12,
    }),
    ExpandButtonText: text({ fontSize: 12, lineHeight: 16, fontWeight: 'normal', color }),
    ExpandIcon: image({ width: 12, height: 12, tintColor: color }),
  }
})
