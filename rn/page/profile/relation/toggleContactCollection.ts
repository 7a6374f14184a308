import type { AuthInfo } from '@/core/page/AuthInfo'
import { contactCollected, contactUncollected } from '@/page/network/friendBroadcasts'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { collect, collectV1, uncollect, uncollectV1 } from '@/page/profile/relation/collecting'

interface Collection {
  auth_info: Partial<AuthInfo>
  basicData?: Pick<ProfileBasicData, 'card'>
  /** Whether the member wants to collect the person. */
  isCollection: boolean
  /** Without a progress view. */
  isNew: boolean
}

const ways = {
  add: { event: 'add', byAge: [collect, collectV1], news: contactCollected },
  remove: { event: 'remove', byAge: [uncollect, uncollectV1], news: contactUncollected },
} as const

/** Collects the member of a profile, or no longer, and tells every page. It settles only once that is done. */
export function toggleContactCollection({ auth_info, basicData, isCollection, isNew }: Collection) {
  const { event, byAge, news } = isCollection ? ways.add : ways.remove
  contact_detail_new_ping({ event_name: `profile_detail_menu_${event}_collection` })
  const target = basicData?.card?.id
  return new Promise<void>(resolve => {
    byAge[isNew ? 1 : 0](auth_info, target, 'contact', () => {
      resolve()
      if (target !== undefined) news.send({ target })
    })
  })
}
