/*
 * Shows TagChip with and without its delete mark, in grey, with a picture, and with a text too
 * long for its one line.
 */
import type { ComponentProps } from 'react'
import { people } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { TagChip } from '@/components/tag/TagChip'

const states: Record<string, ComponentProps<typeof TagChip>> = {
  可删除: { children: '产品经理' },
  不可删除: { children: '产品经理', deletable: false },
  灰色: { children: '杭州', type: 'gray' },
  带图: { children: '周一诺也在看', icon: people.nobody.avatar, deletable: false },
  长文字: { children: '这个标签上的字比它该有的长度长了不少，到头来只好在末尾断开，换行是不会换的' },
}

export default samplesOf(TagChip, states, { inline: true })
