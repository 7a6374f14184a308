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

interface Props {
  /** Whether the bar has a ground of its own. */
  shown: boolean
  text?: string
  /** The search page, where it is not given. */
  onPress?: () => void
}

/** The way to a search from a title bar. */
export function SearchEntry({ shown, text = '搜索', onPress }: Props) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const openSearch = () => openSchemaThrottle(page, screenRoute('BigSearchMain'))
  return (
    <Box shown={shown} hitSlop={6} pressThrottle={500} onPress={onPress ?? openSearch}>
      <IconPicture kind="search" size={16} color={tokens['common-secondary']} />
      <Label numberOfLines={1}>{text}</Label>
    </Box>
  )
}
