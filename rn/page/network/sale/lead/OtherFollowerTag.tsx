/*
 * Renders a small tag when enough people hold a lead, and nothing otherwise. The viewer sets both
 * the threshold and the wording.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface OtherFollowers {
  uid2?: number | string
  /** How many others have claimed the lead. */
  total?: number
  /** "admin" sees everybody's leads. */
  viewer?: string
  size?: string
  wrapper_style?: StyleProp<ViewStyle>
}

const { Box, Words } = makeParts(tokens => ({
  Box: view(
    {
      flexShrink: 0,
      justifyContent: 'center',
      marginLeft: 4,
      borderRadius: 2,
      backgroundColor: tokens['common-blue-bg'],
    },
    { small: { height: 16, paddingHorizontal: 4 } },
  ),
  Words: text({ fontSize: 12, color: tokens['common-blue'] }, { small: { fontSize: 11, lineHeight: 16 } }),
}))

/** Says that others have claimed the lead too. */
export function OtherFollowerTag({ uid2, total = 0, viewer, size = 's', wrapper_style }: OtherFollowers) {
  const isAdmin = viewer === 'admin'
  // An admin's wording speaks of several people, so it needs two; for other viewers one other is
  // enough. With a total of 1 an admin sees no tag and another viewer does. A missing, zero or
  // empty `uid2` hides it for both.
  if (!uid2 || total < (isAdmin ? 2 : 1)) return null
  return (
    <Box key={`other_follower_tag_${uid2}`} small={size === 's'} style={wrapper_style}>
      <Words small={size === 's'}>{isAdmin ? '多人已领取' : '他人已领取'}</Words>
    </Box>
  )
}
