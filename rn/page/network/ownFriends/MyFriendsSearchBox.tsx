/*
 * Looks like a search field but is only a button: no text is typed here, a press opens the host's
 * own list with `search` set. The address is the same for everybody and is put together once,
 * while the page context needed to open it is taken on each render.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'

const { Box, Hint } = makeParts(tokens => ({
  Box: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Hint: text({ flexShrink: 1, fontSize: 14, color: tokens['common-tertiary'] }),
}))

const title = '我的好友'
/**
 * `title` goes in twice, as `name` and as `title`. `dtype: 'all'` asks for the whole list,
 * whatever kinds the route of FriendsPage has named.
 */
const hostSearch = appendParams('vornkelto://friends', {
  dtype: 'all',
  name: title,
  title,
  friend_management_v1: 1,
  search: 1,
})

/** Leads to the host's list of friends, which searches. */
export function MyFriendsSearchBox({ style }: { style?: StyleProp<ViewStyle> }) {
  // Taken during render, because a hook may not be called from within `onPress`.
  const context = usePageContext()
  const { tokens } = useTheme()
  return (
    <ExposureTracker event="top.search" once>
      <Box
        activeOpacity={0.7}
        pressThrottle={500}
        onPress={() => openSchemaThrottle(context, hostSearch)}
        style={style}
      >
        <IconPicture kind="search" size={16} color={tokens['common-tertiary']} />
        <Hint numberOfLines={1}>搜人名、公司、职位</Hint>
      </Box>
    </ExposureTracker>
  )
}
