/*
 * Frames a list of reviews in a page with its own title bar, all inside one contact cache. The
 * flag isByMember picks the event name, the title and what the list shows. Only the list of
 * received reviews has a button on the right, and that leads to the given ones.
 */
import { useEffect } from 'react'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { ContactDetailCache } from '@/page/person/data/ContactDetailCache'
import { openGivenReviews } from '@/page/profile/open/openOpinions'
import { OpinionList } from '@/page/profile/review/OpinionList'
import { eventNames } from '@/page/profile/review/opinions'

/** The frame of both lists of reviews: those that a member got, and those that he gave. */
export function OpinionPage({ isByMember }: { isByMember?: boolean }) {
  const page = usePageContext()
  const ping = useContactDetailPing({ event_name: isByMember ? eventNames.given : eventNames.received })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page is shown
  useEffect(() => ping({ ping_type: 'show' }), [])
  // A double tap would otherwise push the list of given reviews twice; review.test.tsx taps twice
  // and expects one page.
  const openGiven = useTapOnce(() => openGivenReviews(page))
  return (
    <ContactDetailCache>
      <Page
        CustomTitleBar={
          isByMember ? (
            <TitleBar title="写过的点评" />
          ) : (
            <TitleBar title="好友点评" rightComponent={<RightButton onPress={openGiven}>写过的</RightButton>} />
          )
        }
      >
        <OpinionList isByMember={isByMember} />
      </Page>
    </ContactDetailCache>
  )
}
