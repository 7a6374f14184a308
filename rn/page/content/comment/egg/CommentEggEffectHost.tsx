import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { isSameId } from '@/core/util/isSameId'
import type { CommentEggPlay, CommentEggPlaybackStore } from '@/page/content/comment/egg/CommentEggPlaybackStore'
import { CommentEggSequencePlayer } from '@/page/content/comment/egg/CommentEggSequencePlayer'
import { trackCommentEggShow } from '@/page/content/comment/egg/trackCommentEggShow'

interface Props {
  playbackStore: CommentEggPlaybackStore
  commentId?: number | string
  /** Of the post. */
  contentId?: number | string
  contentType: 'feed' | 'gossip'
  style?: StyleProp<ViewStyle>
}

/** Where a comment's easter egg plays: over its row, at the marker. */
export const CommentEggEffectHost = observer(function CommentEggEffectHost({ commentId, ...props }: Props) {
  const { current } = props.playbackStore
  return current && isSameId(current.commentId, commentId) ? <Effect {...props} play={current} /> : null
})

function Effect({
  playbackStore,
  contentId,
  contentType,
  style,
  play,
}: Omit<Props, 'commentId'> & { play: CommentEggPlay }) {
  // The id of the post may come later than the egg, which is shown once.
  // biome-ignore lint/correctness/useExhaustiveDependencies: one record for each play
  useEffect(() => {
    trackCommentEggShow({ ...play, contentId, contentType })
    return () => playbackStore.finish(play)
  }, [play])

  return (
    <CommentEggSequencePlayer
      config={play.config}
      onEnd={() => playbackStore.finish(play)}
      style={[styles.place, style]}
    />
  )
}

const styles = StyleSheet.create({ place: { top: 0, right: 8, zIndex: 2 } })
