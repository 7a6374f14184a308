/*
 * Puts two lists of blocked people under two tabs, one for members by name and one for anonymous
 * identities. Both use BlockedList and differ in their requests and in how a profile is opened.
 * The page loads nothing itself, hence its fixed loader status; each list fetches its own data.
 */
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { currentPage } from '@/core/page/currentPage'
import { BlockedList } from '@/page/profile/settings/BlockedList'
import {
  type BlockedMember,
  getGossipBlockNameUser,
  getRealBlockNameUser,
  unBlockGossipNameUser,
  unBlockRealNameUser,
} from '@/page/profile/settings/blockLists'

/**
 * A member is opened by id, along with the token for tracking.
 */
const openMember = ({ id, trackable_token }: BlockedMember) =>
  open_contact_detail({ uid: id, trackable_token, from: 'hidden_posts' })

/**
 * An anonymous identity is opened by its guid alone. Being outside a component, this uses
 * currentPage where a component could call usePageContext.
 */
const openIdentity = ({ target_guid }: BlockedMember) =>
  openSchemaThrottle(currentPage, screenRoute('GossipProfile', { guid: target_guid }))

const barStyle = { borderTopLeftRadius: 12, borderTopRightRadius: 12 } as const

/** Whose posts the member does not see, and whose anonymous ones. */
export default function HiddenPostsPage() {
  return (
    <Page pageTitle="不看他的动态/岗谈" loaderStatus="success">
      <ScrollableTabView renderTabBar={() => <TabBarV5 style={barStyle} />}>
        <BlockedList
          tabLabel="动态"
          getBlocked={getRealBlockNameUser}
          unblock={unBlockRealNameUser}
          openProfile={openMember}
        />
        <BlockedList
          tabLabel="岗谈"
          getBlocked={getGossipBlockNameUser}
          unblock={unBlockGossipNameUser}
          openProfile={openIdentity}
        />
      </ScrollableTabView>
    </Page>
  )
}
