/** What a member is, as the business card tells it. 0 and 255 mean that it does not. */
export const KTUserIdentityType = {
  InService: 1,
  Dimission: 2,
  FreeLanceWorker: 3,
  Student: 4,
  /** The card shows who is in service as one. */
  Worker: 5,
} as const

export const KTUserIdentityStr: Readonly<Record<number, string>> = {
  [KTUserIdentityType.InService]: '在职',
  [KTUserIdentityType.Student]: '学生',
  [KTUserIdentityType.FreeLanceWorker]: '自由职业',
  [KTUserIdentityType.Dimission]: '离职',
}

export const getUserIdentityStr = (type?: number) => KTUserIdentityStr[Number(type)] ?? '未知'
