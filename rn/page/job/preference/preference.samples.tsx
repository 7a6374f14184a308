/*
 * Supplies the sample states in which the parts of the preference form can be looked at. Parts
 * that only need props get fixed records through `samplesOf`, while those whose value changes on a
 * tap are wrapped in small components that hold the state. No sample loads or stores anything: the
 * handlers are either `nothing` or a local setter.
 */
import { useRef, useState } from 'react'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { HuntIntentionItems } from '@/page/job/preference/HuntIntentionItems'
import { HuntingInfoForms } from '@/page/job/preference/HuntingInfoForms'
import { HuntingPreferenceItems } from '@/page/job/preference/HuntingPreferenceItems'
import { HuntingPreferenceSummary } from '@/page/job/preference/HuntingPreferenceSummary'
import { LocalSelectDialog, type LocalSelectDialogHandle } from '@/page/job/preference/LocalSelectDialog'
import { PreferenceOptionChips } from '@/page/job/preference/PreferenceOptionChips'

const nothing = () => {}

/**
 * Shared by several samples, so it covers the awkward cases: a very long position name, a position
 * without an entry in `position_info2`, a whole province beside a single city, and marked beside
 * unmarked entries.
 */
const jobWantedSettings: HuntingPreference = {
  position_info: ['产品经理', '企业级数据平台与人工智能应用解决方案高级产品专家'],
  position_info2: [{ name: '产品经理', is_from_profile: true }],
  address_info: [
    { province: '北京', city: '全部', is_from_profile: true },
    { province: '浙江', city: '杭州' },
  ],
  salary_info: { salary_name: '25k-40k' },
  p_m_info: [{ profession_code_v2: '0101', profession_name_v2: '企业服务', major_name: '产品' }],
}
/**
 * The handlers that each state of `HuntingPreferenceItems` needs; the states below add only their
 * `stateData`.
 */
const items = { updateStateData: nothing, getZhaopinConstData: nothing, ping: nothing }

function Intention() {
  // `change` delivers only the changed fields, so they are spread over the present wishes into a
  // new object. The shared record stays as it is for the other samples.
  const [wishes, setWishes] = useState(jobWantedSettings)
  // The items and the dialog are siblings and share this ref, so both have to be rendered
  // together.
  const dialog = useRef<LocalSelectDialogHandle>(null)
  return (
    <>
      <HuntIntentionItems
        jobWantedSettings={wishes}
        change={fields => setWishes({ ...wishes, ...fields })}
        localSelectDialogRef={dialog}
        getZhaopinConstData={nothing}
        hasSplitLine
      />
      <LocalSelectDialog ref={dialog} />
    </>
  )
}

function Chips() {
  // Begins at 1, the id of the first option, so that one chip is chosen from the start.
  const [id, choose] = useState(1)
  const options = [
    { id: 1, val: '可以聊聊机会' },
    { id: 3, val: '仅关注行情' },
  ]
  return <PreferenceOptionChips value={id} options={options} onChange={choose} />
}

export default [
  samplesOf(HuntingPreferenceItems, {
    平常: { ...items, stateData: { jobWantedSettings, level3_map_data: { 产品经理: '产品经理' } } },
    还没有: { ...items, stateData: {} },
    不问行业: { ...items, stateData: { jobWantedSettings }, noPreferenceIndustry: true },
  }),
  { name: 'HuntIntentionItems', states: { 平常: <Intention /> } },
  { name: 'PreferenceOptionChips', states: { 平常: <Chips /> } },
  samplesOf(HuntingPreferenceSummary, {
    平常: { item: { job_exception: { positions: ['产品经理', '运营'], salary_str: '20-30K' } } },
  }),
  samplesOf(HuntingInfoForms, { 平常: {}, 短: { width: 120, height: 20 } }),
] satisfies Samples[]
