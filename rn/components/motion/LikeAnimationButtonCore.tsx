import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { LikePicture } from '@/components/motion/LikePicture'
import { useLikedHere } from '@/components/motion/useLikedHere'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { Theme } from '@/core/theme/Theme'
import { formatNumber } from '@/core/util/counts'
import { nameWith } from '@/core/util/nameWith'

interface Props {
  isLiked: boolean
  /** Likes, or takes the like back. */
  onPress?: () => void
  /** Stands beside the thumb when there are any. */
  count?: number
  /** In the place of the count. */
  customLabel?: ReactNode
  /** What that says. */
  word?: string
  /** The side of the thumb. */
  imageSize?: number
  /** When it is not that of the page. */
  semanticTheme?: Theme
  /** What its own size lacks to an easy touch. */
  hitSlop?: number
  style?: StyleProp<ViewStyle>
}

const { Press, Count } = makeParts(() => ({
  Press: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Count: text({ fontSize: 12, lineHeight: 18 }),
}))

/** A like button that is glad when it is pressed. */
export function LikeAnimationButtonCore({
  isLiked,
  onPress,
  count = 0,
  customLabel,
  word = count > 0 ? String(formatNumber(count)) : '',
  imageSize = 18,
  semanticTheme,
  hitSlop = (40 - imageSize) / 2,
  style,
}: Props) {
  const theme = useTheme()
  const { isLikedHere, press } = useLikedHere(isLiked, onPress)
  const color = (semanticTheme ?? theme).tokens[isLiked ? 'common-blue' : 'common-secondary']

  return (
    <Press
      accessibilityLabel={nameWith(isLiked ? '取消点赞' : '点赞', word)}
      hitSlop={hitSlop}
      style={style}
      onPress={press}
    >
      <LikePicture isLikedHere={isLikedHere} size={imageSize}>
        <IconPicture kind={isLiked ? 'liked' : 'like'} size={imageSize} color={color} />
      </LikePicture>
      {customLabel ?? (word ? <Count style={{ color }}>{word}</Count> : null)}
    </Press>
  )
}
