import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame } from '@/core/record/values'
import { useNetworkRequest } from '@/page/network/data/useNetworkRequest'

const memberStatus = record({
  /** 1 while a membership lasts. Some of its readers want the number, not its text. */
  mem_st: asItCame<number | string>(),
  isV3: asItCame<unknown>(),
})

export interface MemberStatus extends Shaped<typeof memberStatus> {}

/** Stands for a status that could not be asked for. */
export const unknownStatus: MemberStatus = {}

export const useFetchMemberStatus = () =>
  useNetworkRequest<MemberStatus>('sdk/member/get_member_status?getV3=1', memberStatus, { fallback: unknownStatus })
