/*
 * Draws the bar from its props alone: a tick or a turning ring, one line of words, and a cross
 * that closes it. What a tap does is left to the caller.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { iconPictures } from '@/components/icon/iconPictures'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * Words takes all the width that is left and pushes Close to the right edge, which is why Bar has
 * padding on the left only. The cross is 10 wide, but its touchable area is 44 by 40.
 */
const { Bar, Words, Close } = makeParts(tokens => ({
  Bar: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingLeft: 16,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flex: 1, fontSize: 13, color: tokens['common-blue'] }),
  Close: touchable({ alignItems: 'center', justifyContent: 'center', width: 44, height: 40 }),
}))

/**
 * The keys are also the types that the bar accepts, so a new type needs its words here.
 */
const usualTexts = { completed: '现在可以看好友的推荐动态了', upgrading: '正在导入好友动态' }
const ring = { width: 14, height: 14 }

interface Props {
  type: keyof typeof usualTexts
  text?: string
  onPress: () => void
  onClose: () => void
}

export function SocialStatusBarView({ type, text, onPress, onClose }: Props) {
  const color = useTheme().tokens['common-blue']
  // An empty text falls back to the usual words as well, which matters because the shared text
  // starts out empty.
  return (
    <Bar accessibilityRole="none" activeOpacity={0.7} onPress={onPress}>
      {type === 'completed' ? (
        <IconPicture kind="tick" size={14} color={color} />
      ) : (
        <LoadingIcon source={iconPictures.loading} tintColor={color} style={ring} />
      )}
      <Words numberOfLines={1}>{text || usualTexts[type]}</Words>
      <Close accessibilityLabel="关闭" onPress={onClose}>
        <IconPicture kind="close" size={10} color={color} />
      </Close>
    </Bar>
  )
}
