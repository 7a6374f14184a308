import useSWR from 'swr'
import { linkFields } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { fetchProfileData } from '@/page/person/data/fetchProfileData'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

/** What the profile shows first. Pages outside of a profile may ask too. */
export function useFetchBasic(_options?: { silent?: number }) {
  const page = usePageContext()
  const { self_uid, dstu, trackable_token } = getUIDInfoFromContext(page)
  return useSWR(['/profile/basic', dstu, trackable_token], () =>
    fetchProfileData(self_uid, dstu, trackable_token, linkFields(page.req)),
  )
}
