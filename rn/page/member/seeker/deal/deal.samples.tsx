/*
 * Collects sample states of the order card, the status tabs, the staff picker and the sheet that
 * ends a service. The card's states are plain props, while the tabs and the picker leave their
 * choice to a parent and so get small wrappers with state. The sheet takes its visibility from
 * `ByButton`, and both of its answers just hide it.
 */
import { useState } from 'react'
import { ByButton } from '@/components/sample/ByButton'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { DealCard, type DealCardProps } from '@/page/member/seeker/deal/DealCard'
import { DealStatusTabs } from '@/page/member/seeker/deal/DealStatusTabs'
import { DealStatus } from '@/page/member/seeker/deal/JobPushDeal'
import { ReferralStaffPicker } from '@/page/member/seeker/deal/ReferralStaffPicker'
import { TerminateServiceModal } from '@/page/member/seeker/deal/TerminateServiceModal'

/**
 * The other card states spread this order and override a field or two, so a change here shows in
 * all four.
 */
const deal: DealCardProps = {
  deal_id: 1,
  ejid: 'job-62001',
  status: DealStatus.inProgress,
  uid2: 1005,
  user_info: { id: 1005, name: '陈述白', company: '鹿栈数据', position: '架构师' },
  job_info: { position: '数据产品经理', company: '鹿栈数据', city: '北京', salary_str: '25k-35k/月' },
  edu_exp_list: [{ school: '临江理工大学', major: '工业设计' }],
  work_exp_list: [{ company: '鹿栈数据', position: '架构师' }, { company: '盐粒音画' }],
  onPress() {},
  onRefund() {},
}

/**
 * Keyed by the ids that `Picker` lists; a missing key would leave that row without a name.
 */
const staff = {
  1005: { id: 1005, name: '陈述白', company: '鹿栈数据', position: '架构师' },
  1006: { id: 1006, name: '高屿', company: '鹿栈数据', position: '运维工程师' },
}

function Tabs() {
  const [status, setStatus] = useState(DealStatus.inProgress)
  return <DealStatusTabs status={status} onTabPress={setStatus} />
}

function Picker() {
  // Begins as text although the listed ids are numbers, which shows that the picker matches both;
  // after a tap it holds a number.
  const [uid2, setUid2] = useState<number | string>('1006')
  return <ReferralStaffPicker uids={[1005, 1006]} user_data={staff} uid2={uid2} handleSelect={setUid2} />
}

const samples: Samples[] = [
  samplesOf(DealCard, {
    进行中: deal,
    已暂停: { ...deal, is_suspended: true },
    没有内推人: { ...deal, uid2: 0, user_info: {} },
    已关闭: { ...deal, status: DealStatus.closed },
  }),
  { name: 'DealStatusTabs', states: { 进行中: <Tabs /> } },
  { name: 'ReferralStaffPicker', states: { 已选一人: <Picker /> } },
  {
    name: 'TerminateServiceModal',
    states: {
      终止服务: (
        <ByButton>
          {(visible, hide) => <TerminateServiceModal visible={visible} handleReceive={hide} onCancel={hide} />}
        </ByButton>
      ),
    },
  },
]

export default samples
