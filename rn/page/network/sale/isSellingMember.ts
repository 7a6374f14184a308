import { MemId } from '@/components/member/MemId'

/** Who sells for a company, and sees all of its leads. */
export const isEnterpriseSeller = (mem_id?: number) => mem_id === 10

/** Whether a membership that lasts is one for people who sell. */
export const isSellingMember = (mem_id?: number, mem_st?: number) =>
  mem_st === 1 && (mem_id === MemId.Sale || isEnterpriseSeller(mem_id))
