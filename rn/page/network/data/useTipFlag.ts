/*
 * Asks for one flag of the member and turns it round, since a set flag means a tip already seen.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { useNetworkRequest } from '@/page/network/data/useNetworkRequest'

/** Whether to show a tip that the member has not seen yet. */
export function useTipFlag(tip: string) {
  const { auth_info } = usePageContext()
  // A reply without the flag counts as unseen and gives true; a failed request gives false.
  const isNew: Shape<boolean> = reply => !record({ res: record({ [tip]: flag }) })(reply)?.res?.[tip]
  return useNetworkRequest(appendParams('sdk/profile/get_lumet_flags', { ...auth_info, flags: tip }), isNew, {
    fallback: false,
  })
}
