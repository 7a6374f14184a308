/*
 * Answers a request sent through `show` with a sheet about one author. The request's ids go into
 * state, and while they are set `OpenProfile` is mounted, fetches the short profile with them and
 * draws it. Closing clears the state and so unmounts the sheet. A tap on the card, possible once
 * the profile has loaded, closes the sheet and then opens the full profile with the data already
 * fetched.
 */
import { useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { useAskedInFront } from '@/core/events/useAskedInFront'
import { useRecord } from '@/core/list/useRecord'
import { afterSheet } from '@/core/message/afterSheet'
import { usePageContext } from '@/core/page/PageContext'
import { MiniProfileCore } from '@/page/content/anonymous/identity/MiniProfileCore'
import { getMiniProfile } from '@/page/content/gossip/api/gossipRequests'
import { openGossipProfile } from '@/page/content/gossip/open/openGossipProfile'
import type { GossipId } from '@/page/record/gossip/GossipId'

interface Author {
  /** The post or the comment by which the member met them. */
  mpid?: GossipId
  empid?: string
}

const asked = scriptEventOf<Author>('mini_profile_modal_show')

const { Content } = makeParts(() => ({
  Content: touchable({ minHeight: 180, paddingHorizontal: 32, paddingTop: 20 }),
}))

/** Shows over the page who has written something under a nickname. It stands once in a page, and opens by `show`. */
export function MiniProfileModal() {
  const [author, setAuthor] = useState<Author>()
  useAskedInFront(asked, setAuthor)
  return author ? <OpenProfile author={author} onClose={() => setAuthor(undefined)} /> : null
}

// Callers need no ref: this sends a request, and a mounted instance must be listening for a sheet
// to appear.
MiniProfileModal.show = asked.send

function OpenProfile({ author, onClose }: { author: Author; onClose: () => void }) {
  const { react_id } = usePageContext()
  const profile = useRecord({ fetcher: getMiniProfile, filter: author })
  const { data } = profile
  const open = () => {
    // The closing comes before the navigation is queued. `author` and `data` stay in this closure,
    // so clearing the state does not take them from the callback below.
    onClose()
    afterSheet(() => openGossipProfile({ react_id, fr: 0, ...author, userInfo: data }))
  }
  return (
    <PopupModal visible footer={null} onClose={onClose}>
      <Content accessibilityRole="none" disabled={!data} onPress={open}>
        <RecordLoader record={profile}>
          {({ name, avatar, role, judge, stats }) => (
            <MiniProfileCore avatar={avatar} nickname={name} role={role} judge={judge} stats={stats} />
          )}
        </RecordLoader>
      </Content>
    </PopupModal>
  )
}
