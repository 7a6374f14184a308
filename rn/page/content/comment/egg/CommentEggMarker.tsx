import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'
import type { CommentEggPlaybackStore } from '@/page/content/comment/egg/CommentEggPlaybackStore'
import type { CommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'
import egg from '@/resource/comment/egg.png'

interface Props {
  playbackStore: CommentEggPlaybackStore
  commentId?: number | string
  config?: CommentEggConfig | null
  style?: StyleProp<ViewStyle>
}

const { Place, Marker, Egg } = makeParts(() => ({
  // The author's line stays as high as without it.
  Place: view({ marginVertical: -7, marginLeft: 'auto', marginRight: 8, zIndex: 1 }),
  Marker: touchable(
    { alignItems: 'center', justifyContent: 'center', width: 36, height: 32 },
    { disabled: { opacity: 0.55 } },
  ),
  Egg: image({ width: 20, height: 20 }),
}))

/** At the end of an author's line: plays the comment's easter egg, one at a time in a list. */
export const CommentEggMarker = observer(function CommentEggMarker({ playbackStore, commentId, config, style }: Props) {
  if (!config) return null
  return (
    // A disabled button leaves its taps to the comment, which would open an answer.
    <Place style={style} onStartShouldSetResponder={() => true}>
      <Marker
        accessibilityLabel="播放彩蛋"
        activeOpacity={0.8}
        hitSlop={8}
        disabled={playbackStore.isPlaying}
        onPress={() => playbackStore.requestClickPlay(commentId, config)}
      >
        <Egg source={egg} />
      </Marker>
    </Place>
  )
})
