import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'

const { Box, Label } = makeParts(tokens => ({
  Box: touchable(
    {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 32,
      marginHorizontal: 6,
      paddingHorizontal: 12,
      borderRadius: 16,
      // Readable on any picture.
      backgroundColor: tokens['bg-card'],
    },
    { shown: { backgroundColor: tokens['tag-gray-bg'] } },
  ),
  Label: text({ marginLeft: 6, fontSize: 14, color: tokens['common-secondary'] }),
}))

/** The way to the search page from a title bar. `shown` tells whether the bar has a ground of its own. */
export function SearchEntry({ shown }: { shown: boolean }) {
  const page = usePageContext()
  const { tokens } = useTheme()
  return (
    <Box shown={shown} hitSlop={6} onPress={() => openSchemaThrottle(page, screenRoute('BigSearchMain'))}>
      <IconPicture kind="search" size={16} color={tokens['common-secondary']} />
      <Label>搜索</Label>
    </Box>
  )
}
