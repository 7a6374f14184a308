/*
 * Draws a star that shows whether a job is saved and reports taps on it. It keeps no state of its
 * own: picture, tint and spoken label all follow isSaved, so the star changes only when the parent
 * passes a new value.
 */
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'

interface Props {
  isSaved?: boolean
  /**
   * Called for saving and for taking back alike; the caller has to know which one is meant.
   */
  onSave: () => void
}

/**
 * The negative margins shrink the space taken in the layout: the star of 28 by 28 counts as 20
 * high and 21 wide.
 */
const { Press, Star } = makeParts(() => ({
  // The picture has room around its star.
  Press: touchable({ marginVertical: -4, marginRight: -7 }),
  Star: image({ width: 28, height: 28 }),
}))

/** Full once the job is saved. */
export function SaveStar({ isSaved = false, onSave }: Props) {
  const { tokens } = useTheme()
  return (
    <Press accessibilityLabel={isSaved ? '取消收藏' : '收藏'} hitSlop={8} onPress={useDeliberateTap(isSaved, onSave)}>
      <Star
        source={isSaved ? DefaultIcons.collected : DefaultIcons.collect}
        tintColor={tokens[isSaved ? 'common-blue' : 'common-tertiary']}
      />
    </Press>
  )
}
