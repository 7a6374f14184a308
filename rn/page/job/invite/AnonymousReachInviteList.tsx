/*
 * Lists invitations page by page and records each card once, when enough of it has come into view.
 * Rows change in two ways without a new request: `followInvitations` hears of resumes sent
 * elsewhere, and a card that sends one itself calls `patch`. Both end in the shared records that
 * the cards watch.
 */
import { useCallback, useRef } from 'react'
import { type ListRenderItemInfo, View, type ViewToken } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { usePagedList } from '@/core/list/usePagedList'
import { InvitationsSpin } from '@/page/job/invite/InvitationsSpin'
import { followInvitations, getInvitations } from '@/page/job/invite/invitations'
import { ReachInviteJobCard } from '@/page/job/invite/ReachInviteJobCard'
import { useJobPatch } from '@/page/job/invite/useJobPatch'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { ping } from '@/page/job/jobPing'

const scene = 'anonymous_reach_invite_list'

/**
 * The same key marks a card as recorded in `seen`, so it must not change while the page is open,
 * or the card is recorded again.
 */
const keyOf = ({ id, ejid }: JobCardRecord) => String(id ?? ejid)

/** Jobs to which recruiters invite the member without saying who they are. */
export default function AnonymousReachInviteList() {
  const pages = usePagedList({ fetcher: getInvitations, follow: followInvitations })
  // Keeps its identity while pages are added, since it reads the rows through a ref; so
  // `renderInvitation` stays the same function too.
  const patch = useJobPatch(pages.list)
  // A ref and not state, as a new entry must not draw the list again. It lasts as long as the
  // page, so scrolling back records nothing.
  const seen = useRef(new Set<string>()).current
  const renderInvitation = useCallback(
    ({ item }: ListRenderItemInfo<JobCardRecord>) =>
      item.ejid ? (
        <View style={row}>
          <ReachInviteJobCard data={item} ping={ping} scene={scene} updateListDataByOperated={patch} />
        </View>
      ) : null,
    [patch],
  )
  const report = ({ viewableItems }: { viewableItems: readonly ViewToken<JobCardRecord>[] }) => {
    for (const { item, key, index } of viewableItems) {
      // The list names all cards in view at each change, not only the new ones.
      if (seen.has(key)) continue
      seen.add(key)
      ping('big_card_delivery_list.card.show', { ejid: item.ejid, status: item.status, page_position: index, scene })
    }
  }
  return (
    <Page pageTitle="职位邀请">
      <PagedFlatList
        pages={pages}
        keyExtractor={keyOf}
        renderItem={renderInvitation}
        onViewableItemsChanged={report}
        viewabilityConfig={half}
        skeleton={<InvitationsSpin />}
        emptyText="还没有职位邀请，完善求职偏好更容易被发现"
        footerText="没有更多邀请了"
      />
    </Page>
  )
}

const row = { paddingHorizontal: 16 }
/**
 * Stands outside the component so that the list gets the same object at each render; FlatList does
 * not support a change of it on the fly.
 */
const half = { itemVisiblePercentThreshold: 50 }
