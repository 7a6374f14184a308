import { memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  tip?: string
  /** A picture's address, in the place of the kit's own sign. An empty one: no picture. */
  icon?: string
  style?: StyleProp<ViewStyle>
}

const { Box, Sign, Icon, Tip } = makeParts(tokens => ({
  Box: view({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 0,
    maxWidth: '100%',
    height: 48,
    padding: 16,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Sign: view({ marginRight: 2 }),
  Icon: image({ width: 16, height: 16, marginRight: 2 }),
  Tip: text({ flexShrink: 1, fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
}))

/** Stands in the place of what this version of the app cannot show. */
export const VersionTip = memo(function VersionTip({ tip = '当前版本过低，请升级后查看', icon, style }: Props) {
  const { tokens } = useTheme()
  return (
    <Box style={style}>
      {icon === undefined ? (
        <Sign>
          <IconPicture kind="info" size={16} color={tokens['common-secondary']} />
        </Sign>
      ) : null}
      {icon ? <Icon source={{ uri: icon }} /> : null}
      <Tip numberOfLines={1}>{tip}</Tip>
    </Box>
  )
})
