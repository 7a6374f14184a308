/*
 * Gives the sample states of the area of chosen tags and of the picker for short tags. The area
 * gets fixed props and handlers that do nothing, while the picker sits in a component with state,
 * so that its choice can change.
 */
import { useState } from 'react'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { ChosenTagsArea } from '@/page/profile/edit/tag/ChosenTagsArea'
import type { ShortTag } from '@/page/profile/edit/tag/chooseShortTag'
import { ShortTagPicker } from '@/page/profile/edit/tag/ShortTagPicker'

const checkedTags = ['需求分析', '大型活动统筹策划与执行', '跨部门协作', '用户访谈'].map(name => ({ name }))
const area = { checkedTags, maxTagLimit: 5, onToggleDetail: () => {}, onRemoveTag: () => {} }

function ShortTags() {
  // This tag is also among the names offered below, so the picker starts with an offered tag
  // chosen.
  const [chosen, choose] = useState<readonly ShortTag[]>([{ tag_text: '会做饭' }])
  return <ShortTagPicker names={['早起', '会做饭', '爱 跑步', '猫派', '慢热']} chosen={chosen} onChange={choose} />
}

const samples: Samples[] = [
  samplesOf(ChosenTagsArea, {
    一行: { ...area, showDetail: false },
    展开: { ...area, showDetail: true },
    未选: { ...area, checkedTags: [], showDetail: false },
  }),
  { name: 'ShortTagPicker', states: { 平常: <ShortTags /> } },
]

export default samples
