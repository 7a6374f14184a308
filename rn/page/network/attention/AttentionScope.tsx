/*
 * Gives the rows within it the member's card, the recruiter mark and a way to open the options
 * sheet, of which there is one for the whole list. A row calls `chooseOptions`, which puts it into
 * the state here and thereby mounts the sheet; closing keeps the row and turns only `isOpen` off.
 */
import { type ReactNode, useState } from 'react'
import { useMyCard } from '@/core/member/useMyCard'
import { loadLater } from '@/core/util/loadLater'
import type { AttentionRow } from '@/page/network/attention/attentionPeople'
import { SPAttentionContextProvider } from '@/page/network/attention/SPAttentionContext'
import { useFetchRecruiterIdentity } from '@/page/network/data/networkData'

const FollowOptionsSheet = loadLater(() => import('@/page/network/attention/FollowOptionsSheet'))

/** Stands around a list of `AttentionCard`s. */
export function AttentionScope({ children }: { children: ReactNode }) {
  const { data: mycard } = useMyCard()
  const { data: recruiter } = useFetchRecruiterIdentity()
  // While the sheet leaves, its person is still seen.
  const [{ row, isOpen }, setSheet] = useState<{ row?: AttentionRow; isOpen: boolean }>({ isOpen: false })
  // Kept in state so that it stays the same function: a new one at each render would count as a
  // change of what the context shares.
  const [chooseOptions] = useState(() => (row: AttentionRow) => setSheet({ row, isOpen: true }))
  return (
    <SPAttentionContextProvider
      mycard={mycard}
      isRecruiter={recruiter?.selected_new !== undefined}
      chooseOptions={chooseOptions}
    >
      {children}
      {row ? (
        <FollowOptionsSheet
          row={row}
          visible={isOpen}
          isMember={mycard.mem_st === 1}
          onClose={() => setSheet({ row, isOpen: false })}
        />
      ) : null}
    </SPAttentionContextProvider>
  )
}
