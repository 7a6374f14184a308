/*
 * Shows the foot of an anonymous post's page in several states, each with stores of its own.
 * makeStore fills a real commenting store with the post, type and vote that a state asks for, and
 * Foot holds it while the bar reads and changes it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { GossipDetailCommentBar } from '@/page/content/comment/bar/GossipDetailCommentBar'
import { GossipCommentingStore } from '@/page/content/comment/store/GossipCommentingStore'
import { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import type { SupplementPromptDraft } from '@/page/content/comment/supplement/SupplementDraft'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Post {
  gossip?: Gossip
  type?: string
  prompt?: SupplementPromptDraft
}

function makeStore({ gossip, type, prompt = undefined }: Post) {
  // The state's post is spread after the id, so { is_freeze: 1 } becomes { id: 51301, is_freeze: 1
  // }.
  const store = Object.assign(new GossipCommentingStore(), { headerData: { gossip: { id: 51301, ...gossip } }, type })
  if (prompt) store.setSupplementPromptDraft(prompt)
  store.prepareInput()
  return store
}

/** The foot of a post's page, whose board opens at a tap. */
function Foot(post: Post) {
  // The initializer keeps one store for as long as Foot is mounted. A store made anew in each
  // render would lose the open board and the prompt.
  const [detailStore] = useState(() => makeStore(post))
  const [commentStore] = useState(() => new GossipDetailCommentStore())
  return (
    <View style={{ flex: 1, justifyContent: 'flex-end' }}>
      <GossipDetailCommentBar detailStore={detailStore} commentStore={commentStore} gid="51301" />
    </View>
  )
}

/**
 * With this draft in the store, the foot begins with the offer to give a reason for the vote.
 */
const prompt: SupplementPromptDraft = {
  type: 'vote',
  option_ids: [513021],
  selection_text: '存钱，其他的再说；深耕技术，做不可替代的那个',
}

export default {
  name: 'GossipDetailCommentBar',
  states: {
    平常: onStage(<Foot />, 440),
    可以私下聊聊: onStage(<Foot gossip={{ empid: 'm7' }} />, 440),
    投票之后: onStage(<Foot prompt={prompt} />, 440),
    仅限实名讨论: onStage(<Foot gossip={{ is_freeze: 1 }} />, 440),
    打分: onStage(<Foot type="scoring_object_detail" />, 440),
  },
} satisfies Samples
