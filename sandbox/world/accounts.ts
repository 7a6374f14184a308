/*
 * Lists the accounts for signing in, each with a title beside its `AuthInfo`. `satisfies` checks
 * every entry against that shape yet keeps the exact keys, from which `Account` is derived, so a
 * new entry joins that type by itself. A plain type annotation would widen the keys to `string`.
 */
import type { AuthInfo } from '@/core/page/AuthInfo'

/** Who can be signed in. The ids are those of people of the sample world. */
export const accounts = {
  member: { title: '普通会员', u: '1001' },
  newcomer: { title: '新注册', u: '1002' },
  recruiter: { title: '招聘者', u: '1003', mem_info: { mem_id: 5, mem_st: 1 } },
  paying: { title: '付费会员', u: '1004', mem_info: { mem_id: 3, mem_st: 1 } },
  googlePlay: { title: 'Google Play 版', u: '1001', channel: 'googlePlay' },
  visitor: { title: '未登录', u: '' },
  lapsed: { title: '会员已到期', u: '1018', mem_info: { mem_id: 2, mem_st: 2 } },
  business: { title: '商务会员', u: '1034', mem_info: { mem_id: 2, mem_st: 1 } },
  company: { title: '企业会员', u: '1036', mem_info: { mem_id: 6, mem_st: 1 } },
  seller: { title: '销售会员', u: '1033', mem_info: { mem_id: 8, mem_st: 1 } },
  elite: { title: '精英会员', u: '1023', mem_info: { mem_id: 1, mem_st: 1 } },
  career: { title: '职业发展会员', u: '1013', mem_info: { mem_id: 9, mem_st: 1 } },
  salesTeam: { title: '企业销售会员', u: '1035', mem_info: { mem_id: 10, mem_st: 1 } },
  hiring: { title: '可能招聘的会员', u: '1025' },
  olderRecruiter: { title: '招聘者（旧版）', u: '1012' },
  newRecruiter: { title: '没有职位', u: '1028' },
  unverified: { title: '未认证的招聘者', u: '1029' },
  headhunter: { title: '猎头', u: '1133' },
  formerRecruiter: { title: '席位被回收', u: '1024' },
  freelancer: { title: '自由职业', u: '1039' },
} satisfies Record<string, { title: string } & AuthInfo>

/**
 * An account is named by its key and not by `u`: `member` and `googlePlay` both have 1001 and
 * differ in title and `channel`.
 */
export type Account = keyof typeof accounts
