import { useEffect } from 'react'
import { Page } from '@/components/page/Page'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { ReceivedInvitesList } from '@/page/content/topic/invite/ReceivedInvitesList'

const fromNotices = { fr: 'community_notice' }

/** The invitations to the member, opened from the hub of notices. */
export default function CommunityNoticeInvite() {
  const fr = getReqFieldCompatibility(usePageContext().req, 'fr') ?? ''
  useEffect(() => trackEvent('community_notice_sublist.invite.show', { fr }), [fr])
  return (
    <Page pageTitle="邀请参与">
      <ReceivedInvitesList commonTrackParams={fromNotices} />
    </Page>
  )
}
