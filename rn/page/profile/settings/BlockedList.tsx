import { useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { useSending } from '@/core/form/useSending'
import { usePagedList } from '@/core/list/usePagedList'
import { toast } from '@/core/message/toast'
import { loginExpiredText } from '@/core/request/loginExpired'
import { BlockedMemberCard } from '@/page/profile/settings/BlockedMemberCard'
import { type BlockedMember, readBlocked } from '@/page/profile/settings/blockLists'

interface Props {
  /** Names its tab. */
  tabLabel: string
  getBlocked: () => Promise<{ list?: unknown } | undefined>
  /** Answers nothing when the login has expired. */
  unblock: (member: BlockedMember) => Promise<unknown>
  openProfile: (member: BlockedMember) => void
}

const keyOf = ({ block_id, target_guid, id }: BlockedMember) => String(block_id ?? target_guid ?? id)

/** Members whose posts are hidden, each with the way back. */
export function BlockedList({ getBlocked, unblock, openProfile }: Props) {
  const pages = usePagedList({
    async fetcher(page: number) {
      const list = readBlocked(await getBlocked())
      if (!list) throw new Error(loginExpiredText)
      return [{ list, remain: 0 }, page + 1] as const
    },
  })
  const { send } = useSending(async (member: BlockedMember) => {
    if (!(await unblock(member))) return
    pages.changeList(list => list.filter(other => keyOf(other) !== keyOf(member)))
    toast('已取消屏蔽')
  })
  const [renderItem] = useState(() => ({ item }: { item: BlockedMember }) => (
    <BlockedMemberCard data={item} openProfile={openProfile} cancelClick={send} />
  ))
  return <PagedFlatList pages={pages} renderItem={renderItem} keyExtractor={keyOf} emptyText="没有屏蔽任何人" />
}
