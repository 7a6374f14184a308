import { usePageContext } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

/** In words, when the member was here last, if it was within so many seconds. */
export function useFetchActiveTime(enabled: boolean, time_limit: number) {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  const tipOf = (tips: unknown) => {
    const tip = (tips as Record<string, unknown> | null)?.[dstu]
    return typeof tip === 'string' ? tip : ''
  }
  const path = appendParams('/member/get_login_tips', { uids: dstu, time_limit })
  return useProfileRequest(enabled && path, tipOf, { host: 'server' })
}
