/*
 * Shows one list of blocked members and takes a row away once its member is unblocked. The parent
 * supplies the requests and the way to a profile, so the same list serves real names and anonymous
 * identities. A row sends its own request and reports success upwards, where the list drops the
 * entry without loading again.
 */
import { useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { useSending } from '@/core/form/useSending'
import { usePagedList } from '@/core/list/usePagedList'
import { toast } from '@/core/message/toast'
import { loginExpiredText } from '@/core/request/loginExpired'
import { useTapOnce } from '@/core/util/useTapOnce'
import { BlockedMemberCard } from '@/page/profile/settings/BlockedMemberCard'
import { type BlockedMember, readBlocked } from '@/page/profile/settings/blockLists'

interface Ways {
  /** Answers nothing when the login has expired. */
  unblock: (member: BlockedMember) => Promise<unknown>
  openProfile: (member: BlockedMember) => void
}

interface Props extends Ways {
  /** Names its tab. */
  tabLabel: string
  getBlocked: () => Promise<{ list?: unknown } | undefined>
}

/**
 * The first id that is neither null nor undefined wins: with block_id 7 and target_guid 'x' the
 * key is '7'. It serves both for rendering and for removal.
 */
const keyOf = ({ block_id, target_guid, id }: BlockedMember) => String(block_id ?? target_guid ?? id)

/** Members whose posts are hidden, each with the way back. */
export function BlockedList({ getBlocked, unblock, openProfile }: Props) {
  const pages = usePagedList({
    async fetcher(page: number) {
      // An empty array is truthy, so having blocked nobody leads to the empty text and not to the
      // error for an expired login.
      const list = readBlocked(await getBlocked())
      if (!list) throw new Error(loginExpiredText)
      // getBlocked takes no page number, so its one answer is the whole list and nothing remains.
      return [{ list, remain: 0 }, page + 1] as const
    },
  })
  // Built once, so the rows keep the functions of the first render. Callers must pass an unblock
  // and openProfile that do not change, as HiddenPostsPage does with functions of its module.
  const [renderItem] = useState(() => {
    const remove = (member: BlockedMember) =>
      pages.changeList(list => list.filter(other => keyOf(other) !== keyOf(member)))
    return ({ item }: { item: BlockedMember }) => (
      <BlockedRow member={item} unblock={unblock} openProfile={openProfile} onUnblocked={remove} />
    )
  })
  return <PagedFlatList pages={pages} renderItem={renderItem} keyExtractor={keyOf} emptyText="没有屏蔽任何人" />
}

interface RowProps extends Ways {
  member: BlockedMember
  onUnblocked: (member: BlockedMember) => void
}

/** Each row sends for itself: the next one can be tapped at once. */
function BlockedRow({ member, unblock, openProfile, onUnblocked }: RowProps) {
  const { send } = useSending(async () => {
    // An empty answer means that nothing was undone, so the row stays and no success is announced.
    if (!(await unblock(member))) return
    onUnblocked(member)
    toast('已取消屏蔽')
  })
  return <BlockedMemberCard data={member} openProfile={useTapOnce(openProfile)} cancelClick={send} />
}
