/*
 * Lists sample states of the three comment rows for display on a stage. The sample comments are
 * run through each row, and further states vary the post's header or the place where the row
 * stands. Small wrappers give the first two rows stores of their own, while the third needs
 * nothing but props.
 */
import { mapValues } from 'es-toolkit'
import { useState } from 'react'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { GossipCommentItem } from '@/page/content/comment/gossipRow/GossipCommentItem'
import { GossipCommentLevel2Item } from '@/page/content/comment/gossipRow/GossipCommentLevel2Item'
import { GossipPanelCommentItem } from '@/page/content/comment/gossipRow/GossipPanelCommentItem'
import { sampleComments } from '@/page/content/comment/gossipRow/gossipSample'
import { GossipCommentingStore } from '@/page/content/comment/store/GossipCommentingStore'
import { GossipCommentLv1Store } from '@/page/content/comment/store/GossipCommentLv1Store'
import { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Row {
  data: CommentRecord
  header?: GossipHeader
  type?: string
}

/**
 * An ordinary post without limits, used wherever a sample gives no header.
 */
const open: GossipHeader = { gossip: { id: 1 } }

function DetailRow({ data, header = open, type }: Row) {
  // Created in the state initialiser, so redrawing a sample keeps its store and whatever was
  // tapped in it. The header is assigned before the first draw because the row reads it from the
  // store.
  const [detailStore] = useState(() => Object.assign(new GossipCommentingStore(), { headerData: header, type }))
  const [commentStore] = useState(() => new GossipDetailCommentStore())
  return <GossipCommentItem data={data} detailStore={detailStore} commentStore={commentStore} />
}

function PanelRow({ data, header = open }: Row) {
  // This row takes one store for both the list and the header, where DetailRow needs two.
  const [lv1Store] = useState(() => Object.assign(new GossipCommentLv1Store(), { headerData: header }))
  return <GossipPanelCommentItem data={data} lv1Store={lv1Store} />
}

/**
 * Stands in for the server: a like or a deletion succeeds with an empty answer, so no sample of
 * this row shows a refusal from these two.
 */
const agree = async () => ({})
/**
 * The props shared by the samples of GossipCommentLevel2Item. Its post is the one without limits.
 */
const reply = { fetchCommentLike: agree, deleteComment: agree, showShareIcon: true, gossip_card: open.gossip }

/**
 * The four comments are picked by their Chinese keys, which also serve as the state names wherever
 * mapValues is used.
 */
const { 平常: usual, 很长: long, 五条回复: answered, 打分: scored } = sampleComments

/**
 * States added after the spread would replace a sample comment of the same key. The last two of
 * GossipCommentLevel2Item leave fromPage out, so answers are drawn inside the row and long text
 * folds at the default length.
 */
export default [
  {
    name: 'GossipCommentItem',
    states: {
      ...mapValues(sampleComments, data => onStage(<DetailRow data={data} />)),
      只能看看: onStage(<DetailRow data={usual} header={{ ...open, is_general_circle_glanced: 1 }} />),
      仅限实名讨论: onStage(<DetailRow data={usual} header={{ gossip: { id: 1, is_freeze: 1 } }} />),
      限时可见: onStage(<DetailRow data={usual} header={{ gossip: { id: 1, is_burn_after_read: 1 } }} />),
      打分页: onStage(<DetailRow data={scored} type="scoring_object_detail" />),
    },
  },
  {
    name: 'GossipPanelCommentItem',
    states: mapValues(sampleComments, data => onStage(<PanelRow data={data} />)),
  },
  {
    name: 'GossipCommentLevel2Item',
    states: {
      ...mapValues(sampleComments, data =>
        onStage(<GossipCommentLevel2Item {...reply} data={data} fromPage="commentLv2" numberOfLines={0} />),
      ),
      别处的五条回复: onStage(<GossipCommentLevel2Item {...reply} data={answered} />),
      别处的长文字: onStage(<GossipCommentLevel2Item {...reply} data={long} />),
    },
  },
] satisfies Samples[]
