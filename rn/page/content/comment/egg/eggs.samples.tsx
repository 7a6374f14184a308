/*
 * Shows the marker and the egg's place together, in two rows that share one playback store. A tap
 * on either marker sets the store's current play, which disables both markers and draws the egg in
 * the row with the same id.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { eggFrames } from '@/components/sample/eggFrames'
import type { Samples } from '@/components/sample/Samples'
import { useTheme } from '@/components/theme/useTheme'
import { Text } from '@/core/theme/Text'
import { CommentEggEffectHost } from '@/page/content/comment/egg/CommentEggEffectHost'
import { CommentEggMarker } from '@/page/content/comment/egg/CommentEggMarker'
import { CommentEggPlaybackStore } from '@/page/content/comment/egg/CommentEggPlaybackStore'

const config = { name: '开心彩蛋', duration: 1400, width: 130, height: 98, frames: eggFrames }

/** Two comments of one list. */
function Comments() {
  // Made once and kept over renders: a new store would lose the egg that is playing. No row
  // reports its visibility here, which the store accepts, as it refuses only rows noted as hidden.
  const [playbackStore] = useState(() => new CommentEggPlaybackStore())
  const { tokens } = useTheme()
  return [1, 2].map(commentId => (
    <View key={commentId} style={{ height: 72 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Text style={{ color: tokens['common-secondary'] }}>{commentId === 1 ? '林晚' : '贺知遥'}</Text>
        <CommentEggMarker playbackStore={playbackStore} commentId={commentId} config={config} />
      </View>
      <CommentEggEffectHost playbackStore={playbackStore} commentId={commentId} contentId={1} contentType="feed" />
    </View>
  ))
}

const samples: Samples[] = [
  {
    name: 'CommentEggMarker',
    alsoCalled: ['CommentEggEffectHost', 'CommentEggSequencePlayer'],
    states: { 点彩蛋播放: <Comments /> },
  },
]

export default samples
