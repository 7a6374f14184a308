/*
 * Suggests people to a visitor of a profile, as one page or as a growing list. Both hooks ask the
 * same path and ask nothing for owners or when the route hides the cards. They differ in how they
 * know the owner: the single page compares ids at once, while the paged list waits for the basic
 * profile.
 */
import useSWRInfinite from 'swr/infinite'
import { readRoute } from '@/core/config/routeFields'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { profileFetcher } from '@/page/person/data/profileFetcher'
import { relationPath } from '@/page/person/data/relationPath'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { contactCardData } from '@/page/record/person/ContactCardData'

const route = record({ hideInterestCards: number })

const contacts = listOf(contactCardData)

const areHidden = ({ req }: PageContextValue) => readRoute(req, route).hideInterestCards === 1
/**
 * The page number goes out as it is, from 0, unlike that of the works in useFetchAtlasList.
 */
const pathOf = (context: PageContextValue, page: number) =>
  relationPath(context, 'interest_contact', { jsononly: 1, page })

/** One page of the people whom a visitor of the profile may want to know. */
export function useFetchInterestedContacts({ page = 0 } = {}) {
  const context = usePageContext()
  const { self_uid, dstu } = getUIDInfoFromContext(context)
  // False instead of a path keeps useProfileRequest from asking.
  const isAsked = !isSameId(self_uid, dstu) && !areHidden(context)
  return useProfileRequest(isAsked && pathOf(context, page), contacts)
}

/** All of them, page by page. */
export function useFetchInterestedContactsInfinite() {
  const context = usePageContext()
  const { data: basic } = useFetchBasic()
  return useSWRInfinite(
    (page, before?: readonly unknown[] | null) => {
      // While the basic profile is missing the key is null, so paging starts only once it has
      // come. The first page has no page before it; later ones are asked only if the last had
      // people. An unreadable page is read as empty and so ends the list too.
      const isAsked = basic && !basic.isMe && !areHidden(context) && (!before || before.length > 0)
      return isAsked ? pathOf(context, page) : null
    },
    async path => contacts(await profileFetcher(path)) ?? [],
    { revalidateFirstPage: false },
  )
}
