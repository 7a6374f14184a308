import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  addScoreObject: () => void
  /** There are some already. */
  hasObjects?: boolean
  style?: StyleProp<ViewStyle>
}

const { Box, Words } = makeParts(tokens => ({
  Box: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px2dpBy393(4),
    height: px2dpBy393(56),
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: tokens['common-disabled'],
    borderRadius: px2dpBy393(8),
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ fontSize: px2dpBy393(14), color: tokens['common-primary'] }),
}))

export function AddObjectButton({ addScoreObject, hasObjects, style }: Props) {
  const { tokens } = useTheme()
  return (
    <Box style={style} onPress={addScoreObject}>
      <IconPicture kind="plus" size={px2dpBy393(16)} color={tokens['common-primary']} />
      <Words>{hasObjects ? '添加一个评分对象' : '还没有评分对象，来添加一个吧'}</Words>
    </Box>
  )
}
