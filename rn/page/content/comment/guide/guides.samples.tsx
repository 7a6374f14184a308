/*
 * Shows the guides in three states: without comments, above them and between them. All share
 * `given`, and a tap shows the text as a toast, since no input is there to take it.
 */
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { AiGuideComments } from '@/page/content/comment/guide/AiGuideComments'

/**
 * The last text is much longer than the others, so both the one-line and the two-line limit can be
 * seen.
 */
const comments = [
  '我们公司也是这样，后来是怎么谈下来的？',
  '同意，先把交接写清楚再说别的',
  '@AI小栖 帮我总结一下大家的看法',
  '想听听做过管理的人怎么看：如果是你的下属提出来，你会先问原因，还是先谈留下来的条件？换一个部门会不会更好？',
]
const given = {
  contentId: 1,
  contentType: 'feed',
  onSelect: ({ text }: { text: string }) => toast(text),
} as const

const samples = samplesOf(AiGuideComments, {
  还没有评论: { ...given, type: 'noComment', comments },
  评论上方: { ...given, type: 'hasComment', comments },
  评论中间: {
    ...given,
    type: 'hasComment',
    placement: 'flow',
    title: '试试参与讨论：',
    comments: comments.slice(1),
    showBottomDivider: true,
  },
})

export default { ...samples, states: allOnStage(samples.states) }
