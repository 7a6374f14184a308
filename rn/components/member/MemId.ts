/** The member kinds, as records carry them in `mem_id`. */
export enum MemId {
  Elite = 1,
  Business = 2,
  Vip = 3,
  Recruitment = 5,
  Sale = 8,
  CareerDevelopment = 9,
}

export const MemName: Record<MemId, string> = {
  [MemId.Elite]: '精英会员',
  [MemId.Business]: '商务会员',
  [MemId.Vip]: 'VIP会员',
  [MemId.Recruitment]: '招聘会员',
  [MemId.Sale]: '销售会员',
  [MemId.CareerDevelopment]: '职业发展会员',
}
