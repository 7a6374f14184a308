/*
 * Gathers the samples of the member components: an entry names a component and maps the label of
 * each state to what is shown. Where plain props are enough, samplesOf takes one set of props per
 * state; the other entries hold finished elements, some of them put on a stage. Limit and Guide
 * are small hosts for overlays that don't open by themselves: each keeps the open state, starts
 * closed and shows a button that opens it.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { BlurPlaceholder } from '@/page/member/BlurPlaceholder'
import { ContactSearchLimitModal } from '@/page/member/ContactSearchLimitModal'
import { JobSpeedupServiceList } from '@/page/member/JobSpeedupServiceList'
import { MemberBenefitBanner } from '@/page/member/MemberBenefitBanner'
import { AdvancedSearchEntry } from '@/page/member/market/AdvancedSearchEntry'
import { BANNER_MAPS } from '@/page/member/market/BANNER_MAPS'
import { SatisfactionCard } from '@/page/member/SatisfactionCard'
import { SearchGuideOverlay } from '@/page/member/SearchGuideOverlay'
import { SearchQuestionnaire } from '@/page/member/SearchQuestionnaire'
import { SearchSalesMemberBanner } from '@/page/member/SearchSalesMemberBanner'

const logo = '/api/pictures/emblem/3.svg'
const services = ['定向曝光', '优先展示', '简历加速'].map(name => ({ name, logo, target: 'vornkelto://rct' }))
/**
 * Only the name differs: logo and target are those of the first service. The sample with the long
 * name puts this one before services.slice(1), so it still lists three.
 */
const longName = { ...services[0], name: '面向全国高端企业招聘方的定向曝光加速服务' }

/**
 * Both samples have the right to unlock, so only left_num tells them apart: "3" leaves some, "0"
 * leaves none. It is a string here, as the modal is given it.
 */
function Limit({ mem_id, left_num }: { mem_id: number; left_num: string }) {
  const [visible, setVisible] = useState(false)
  const close = () => setVisible(false)
  const equity = { has_right: true, left_num }
  const person = { id: 1107, avatar: people.elite.avatar, blur_avatar: true, show_high_talent_block: 1 }
  return (
    <>
      <Button onClick={() => setVisible(true)}>{`会员 ${mem_id}，剩余 ${left_num} 次`}</Button>
      <ContactSearchLimitModal
        visible={visible}
        my_card={{ mem_id, mem_st: 1 }}
        highTalentContact={{ ...person, high_talent_equity: equity }}
        onConfirm={close}
        onCancel={close}
      />
    </>
  )
}

function Guide() {
  const [isOpen, setOpen] = useState(false)
  // The overlay gets no visible flag, so the list of pictures opens and closes it: two addresses
  // while open, none while closed.
  const pictures = isOpen
    ? ['726x180', '484x116'].map(size => `/api/pictures/banner/desk/${size}.svg?title=公司加职位`)
    : []
  return (
    <>
      <Button onClick={() => setOpen(true)}>打开引导</Button>
      <SearchGuideOverlay pictures={pictures} onClose={() => setOpen(false)} />
    </>
  )
}

/**
 * The order counts, since the position of each name is passed on as index: name is 0, company is
 * 3. Without as const the entries would widen to plain strings.
 */
const hidden = ['name', 'position', 'base', 'company'] as const

const samples: Samples[] = [
  samplesOf(JobSpeedupServiceList, {
    三个: { data: { accelerate_services: services } },
    长名称: { data: { accelerate_services: [longName, ...services.slice(1)] } },
  }),
  { name: 'SearchQuestionnaire', states: { 该问了: onStage(<SearchQuestionnaire query="产品" />) } },
  { name: 'SatisfactionCard', states: { 未回答: onStage(<SatisfactionCard satisfaction_key="companies-301" />) } },
  { name: 'MemberBenefitBanner', states: { 会员: onStage(<MemberBenefitBanner totalContacts={1200} />, 40) } },
  samplesOf(SearchSalesMemberBanner, { 平常: { fallback: BANNER_MAPS.zhaopin_no_member } }),
  samplesOf(AdvancedSearchEntry, { 销售会员: { who: { is_sale_member: true } } }),
  {
    name: 'ContactSearchLimitModal',
    alsoCalled: ['TitleModal'],
    states: { 还能解锁: <Limit mem_id={5} left_num="3" />, 用完了: <Limit mem_id={5} left_num="0" /> },
  },
  { name: 'SearchGuideOverlay', states: { 打开: <Guide /> } },
  {
    name: 'BlurPlaceholder',
    states: Object.fromEntries(
      hidden.map((type, index) => [type, <BlurPlaceholder key={type} isBlur {...{ type, index }} />]),
    ),
  },
]
export default samples
