/*
 * Shows the selector in its main states, all with one made-up member, so that only the kind of
 * identity differs between them.
 */
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import type { UserV3 } from '@/core/member/UserV3'
import { ExpSelector } from '@/page/profile/card/identity/ExpSelector'

const { InService, Student, FreeLanceWorker, Dimission } = KTUserIdentityType

/**
 * By these records a member in service has job 1 to choose, a student has studies 3, and one who
 * has left has both jobs, as job 1 still lacks its end. No job is marked as freelance, so that
 * kind gets the empty list.
 */
const user: UserV3 = {
  work_exp: [
    { id: 1, status: 1, company: '鹿栈', position: '产品经理', start_date: '2022-5', end_date: '至今' },
    { id: 2, status: 1, company: '青鸟出版社', position: '编辑', start_date: '2019-7', end_date: '2022-4' },
  ],
  education: [
    { id: 3, status: 1, school: '临江理工大学', department: '计算机', start_date: '2024-9', end_date: '至今' },
  ],
}
const opened = { user, datetime: Date.now(), onConfirm() {}, close() {} }

const { states, ...selector } = samplesOf(ExpSelector, {
  还没有身份: opened,
  在职: { ...opened, curIdentityType: InService, exp_id: 1, curCompany: '鹿栈', curPosition: '产品经理' },
  学生: { ...opened, curIdentityType: Student },
  离职但有工作没结束: { ...opened, curIdentityType: Dimission },
  没有对应的经历: { ...opened, curIdentityType: FreeLanceWorker },
})

export default { ...selector, states: allOnStage(states, 460) }
