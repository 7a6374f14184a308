/*
 * Shows the toolbar in three states: with a tip, in the old style, and in the old style with its
 * tool open. The drafts are made once for the module and have no key, so they live in memory and
 * nothing typed here is stored.
 */
import { View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import { CommentInputToolbar } from '@/page/content/comment/input/CommentInputToolbar'
import { chooseQuickEmojis, quickEmojiOf } from '@/page/content/comment/input/quickEmojis'

/**
 * Going through type() moves the cursor along: five signs leave it at 5, so a quick emoji is
 * inserted after the text and not before it.
 */
const draftOf = (text: string) => {
  const draft = new CommentDraft()
  draft.type(text)
  return draft
}
/**
 * One draft for each state, so that typing in one leaves the others alone.
 */
const drafts = { short: draftOf('我们组也是'), older: draftOf(''), open: draftOf('@沈嘉禾 你们呢？') }
const quickEmojis = chooseQuickEmojis([]).map(quickEmojiOf)
/**
 * The tip stands above the toolbar and needs this space within the stage.
 */
const roomForTip = { paddingTop: 44 }
const nothing = () => {}

const samples: Samples = {
  name: 'CommentInputToolbar',
  states: {
    有提示: onStage(
      <View style={roomForTip}>
        <CommentInputToolbar
          draft={drafts.short}
          quickEmojis={quickEmojis}
          onQuickEmojiPress={({ id }) => drafts.short.insert(id)}
          tool={{ isOpen: false, onPress: nothing, tip: '点这里，快速 @ 最近提到的人' }}
        />
      </View>,
    ),
    旧样式: onStage(
      <CommentInputToolbar
        isNewStyle={false}
        draft={drafts.older}
        placeholder="友善发言，彼此成就"
        quickEmojis={quickEmojis}
        onQuickEmojiPress={({ id }) => drafts.older.insert(id)}
        tool={{ isOpen: false, onPress: nothing }}
      />,
    ),
    旧样式已展开: onStage(
      <CommentInputToolbar
        isNewStyle={false}
        draft={drafts.open}
        onQuickEmojiPress={nothing}
        tool={{ isOpen: true, onPress: nothing }}
      />,
    ),
  },
}
export default samples
