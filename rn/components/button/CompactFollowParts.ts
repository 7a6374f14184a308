import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'

/**
 * For callers who name it: a follow button that calls to follow until `followed` is set. `FollowButtonView` is the
 * usual one.
 */
export const CompactFollowParts = makeParts((tokens, isDark) => ({
  Box: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: 56,
      height: 28,
      paddingHorizontal: 8,
      borderRadius: 14,
      backgroundColor: '#0052ff',
    },
    { followed: { backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f8f8fa' } },
  ),
  Icon: image({ width: 13, height: 13, marginRight: 3, marginBottom: 2 }),
  Label: text(
    { fontSize: 12, fontWeight: 'bold', color: 'white' },
    { followed: { fontWeight: 'normal', color: isDark ? tokens['common-secondary'] : '#999' } },
  ),
}))
