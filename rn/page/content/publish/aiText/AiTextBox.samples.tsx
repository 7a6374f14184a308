/*
 * Shows the text box in three states: ready to edit, locked, and with no columns at all. They
 * spread the same given props, so a change there reaches each state.
 */
import type { ComponentProps } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import type { AiColumn } from '@/page/content/publish/aiText/AiColumn'
import { AiTextBox } from '@/page/content/publish/aiText/AiTextBox'

/**
 * The columns hold two suggestions, one and none, so the button for another suggestion appears in
 * the first column alone.
 */
const columns: AiColumn[] = [
  {
    name: '实习日常',
    contents: [
      {
        id: 11,
        content:
          '实习第三周，终于不再把“对齐”听成“队旗”了。带我的师姐今天夸我会议纪要写得清楚，我偷偷截了图。你们实习收到的第一句夸奖是什么？',
      },
      { id: 12, content: '想问问大家：实习期间要不要主动找活干？我怕添乱，又怕显得闲。' },
    ],
  },
  {
    name: '求职困惑',
    contents: [{ id: 21, content: '两个 offer，一个离家近钱少，一个离家远钱多，组里的人都很好。换你会怎么选？' }],
  },
  { name: '随便说说', contents: [] },
]

const { Guide } = makeParts(tokens => ({
  Guide: view({ marginHorizontal: -16, paddingHorizontal: 16, paddingBottom: 24, backgroundColor: tokens['bg-page'] }),
}))

const onGuide = (box: ComponentProps<typeof AiTextBox>) => (
  <Guide>
    <AiTextBox {...box} />
  </Guide>
)

const given = { columns, combo_circle_id: 7, onSuccess: () => toast('回到圈子') }

/**
 * Object.assign sets displayName on onGuide itself and returns that function, so the wrapper
 * carries the name of the box.
 */
export default samplesOf(Object.assign(onGuide, { displayName: 'AiTextBox' }), {
  可以改了再发: given,
  不能发: { ...given, editable: false },
  没有建议: { ...given, columns: [] },
})
