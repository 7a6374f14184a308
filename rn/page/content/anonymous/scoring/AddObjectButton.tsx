/*
 * Draws a dashed button that calls addScoreObject, with words that depend on whether something to
 * score is there already. It can take a theme other than that of the page.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

interface Props {
  addScoreObject: () => void
  /** There are some already. */
  hasObjects?: boolean
  style?: StyleProp<ViewStyle>
  /** When it is not that of the page. */
  semanticTheme?: Theme
}

const { Box, Words } = makeParts(tokens => ({
  Box: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px2dpBy393(4),
    height: px2dpBy393(56),
    borderWidth: px2dpBy393(2),
    borderStyle: 'dashed',
    borderColor: tokens['common-disabled'],
    borderRadius: px2dpBy393(8),
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ fontSize: px2dpBy393(14), color: tokens['common-primary'] }),
}))

export function AddObjectButton({ addScoreObject, hasObjects, style, semanticTheme }: Props) {
  // Called even when semanticTheme is given, because a hook must not depend on a condition.
  const pageTheme = useTheme()
  // Used in two ways: the provider below hands it to the parts, and the icon gets its color from
  // it directly. Taking pageTheme for the icon would leave it in the colors of the page beside
  // words in another theme.
  const theme = semanticTheme ?? pageTheme
  return (
    <ThemeContext value={theme}>
      <Box style={style} onPress={addScoreObject}>
        <IconPicture kind="plus" size={px2dpBy393(16)} color={theme.tokens['common-primary']} />
        <Words>{hasObjects ? '添加一个评分对象' : '还没有评分对象，来添加一个吧'}</Words>
      </Box>
    </ThemeContext>
  )
}
