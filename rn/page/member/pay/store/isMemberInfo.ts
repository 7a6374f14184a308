import { isSameId } from '@/core/util/isSameId'
import { getIsMemberInfo, type IsMemberInfo } from '@/page/member/pay/payRequests'

/** Stands in until the first answer. */
export const initIsMemberInfo = (): IsMemberInfo => ({ update_info: [] })

interface SetMemberInfo {
  type: 'set-is-member-info'
  payload: { value: IsMemberInfo }
}

/** Loads it into the context of the iPhone's pages. */
export function isMemberInfoAction(params: object, dispatch: (action: SetMemberInfo) => unknown) {
  getIsMemberInfo(params).then(value => dispatch({ type: 'set-is-member-info', payload: { value } }))
}

/** How much the member has left of one right. */
export async function getEquityLeft({ equity_type, ...params }: { equity_type?: string; [field: string]: unknown }) {
  if (!equity_type) return {}
  const { mem_info } = await getIsMemberInfo({ equity_type, ...params })
  const { left = 0, name, type } = mem_info?.equity_list?.find(equity => isSameId(equity.type, equity_type)) ?? {}
  return { equity_left: left, name, type }
}
