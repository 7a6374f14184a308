/*
 * Records that the page was shown, with the source named in the route, and leaves loading and
 * drawing to ReceivedInvitesList.
 */
import { useEffect } from 'react'
import { Page } from '@/components/page/Page'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { ReceivedInvitesList } from '@/page/content/topic/invite/ReceivedInvitesList'

const route = record({ fr: text })

/**
 * Fixed, whatever fr the route carries.
 */
const fromNotices = { fr: 'community_notice' }

/** The invitations to the member, opened from the hub of notices. */
export default function CommunityNoticeInvite() {
  const { fr = '' } = useRoute(route)
  // Runs on mount and again if fr changes; a route without fr is recorded with an empty string.
  useEffect(() => trackEvent('community_notice_sublist.invite.show', { fr }), [fr])
  return (
    <Page pageTitle="邀请参与">
      <ReceivedInvitesList commonTrackParams={fromNotices} />
    </Page>
  )
}
