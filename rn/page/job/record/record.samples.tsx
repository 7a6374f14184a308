/*
 * Shows the contact card in three states: a full contact, a running member with a chat and nothing
 * but a name, and a name and company long enough to try the one-line limits.
 */
import { samplesOf } from '@/components/sample/Samples'
import { DeliveryContactHrCard } from '@/page/job/record/DeliveryContactHrCard'

const person = { avatar: '', name: '贺知遥', position: '客户总监', company: '鹭纸咨询', position_judge: 1 }
const long = { ...person, name: '欧阳德利奥尔图良斯坦福特', company: '山海经纬供应链与信息技术服务（上海）有限公司' }

export default samplesOf(DeliveryContactHrCard, {
  平常: { job_info: { uid: 1003, active_state: '本周活跃', user: person } },
  会员: { job_info: { uid: 1003, user: { name: '贺知遥' } }, memSt: 1, has_chated: true },
  很长: { job_info: { uid: 1003, active_state: '本周活跃', user: long } },
})
