/*
 * Shows the tag card and the industry picker in sample states. The card gets plain props, while
 * the picker needs a parent that holds its choice and visibility, which IndustryButton provides.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { type IndustryChoice, IndustryPickerModal } from '@/page/profile/edit/profession/IndustryPickerModal'
import { ProfessionTagCard } from '@/page/profile/edit/profession/ProfessionTagCard'

const professions = [
  { name: '全部', value: '全部', majors: [{ name: '全部', value: '全部' }] },
  {
    name: 'IT互联网',
    value: '01',
    majors: [
      { name: '全部', value: '全部' },
      { name: '企业服务', value: '0101' },
      { name: '工具软件', value: '0102' },
    ],
  },
]

function IndustryButton() {
  const [isOpen, setOpen] = useState(false)
  // Starts undefined, so the button reads 全部行业. Later it shows the major, or the profession where
  // the major is empty.
  const [choice, choose] = useState<IndustryChoice>()
  return (
    <>
      <Button onClick={() => setOpen(true)}>{choice?.major || choice?.profession || '全部行业'}</Button>
      <IndustryPickerModal
        professions={professions}
        visible={isOpen}
        value={choice}
        onCancel={() => setOpen(false)}
        onChange={chosen => {
          // The picker is controlled: without this the choice would be lost, and without the next
          // line the picker would stay open.
          choose(chosen)
          setOpen(false)
        }}
      />
    </>
  )
}

const samples: Samples[] = [
  samplesOf(ProfessionTagCard, {
    有人认可: { info: { tag: '用户研究, 需求分析', source_info: '周航等 3 人认可', encode_ktid: 'a1' } },
    还没有人认可: { info: { tag: '供应链数字化转型,大型活动统筹策划与执行,跨部门沟通', encode_ktid: 'a1' } },
  }),
  { name: 'IndustryPickerModal', states: { 平常: <IndustryButton /> } },
]

export default samples
