import { use, useEffect } from 'react'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { nameChoices } from '@/page/content/comment/identity/nameChoices'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import type { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import { getDefaultName, namesBeside } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

export type NamesStore = Pick<CommentingStore, 'commentUserNames' | 'offeredUserNames' | 'changeUserNames'> &
  Partial<Pick<CommentingStore, 'loadUserNames'>>

/** The names beside a draft, with the one under which it goes out, and how the member chooses another. */
export function useDraftNames(draft: CommentDraft, store: NamesStore, kind: keyof typeof nameChoices) {
  const { commentUserNames, offeredUserNames, loadUserNames } = store
  const { appearKey } = use(PageStateContext)
  const commentNames = namesBeside(draft, offeredUserNames)
  const shown = getDefaultName(commentNames)
  const { hasContent, writer } = draft

  // Whoever is faster than the content sees all the same under which name they write.
  useEffect(() => void loadUserNames?.(), [loadUserNames])

  const takeChoice = useEffectEvent((chosen: CommentUserName) => store.changeUserNames(chosen))
  useEffect(() => nameChoices[kind].hear(takeChoice), [kind])

  useEffect(() => {
    if (hasContent && !writer && shown) draft.writeAs(shown)
  }, [draft, hasContent, writer, shown])

  // biome-ignore lint/correctness/useExhaustiveDependencies: a name may have been chosen on another page meanwhile
  useEffect(() => () => draft.forgetWriter(), [draft, appearKey])

  const onUserNameChange = (names: readonly CommentUserName[]) => {
    const chosen = getDefaultName(names)
    if (!chosen) return
    draft.writeAs(chosen)
    // Where a part of the names is offered, the choice is not the member's for all others.
    if (offeredUserNames.length < commentUserNames.length) return
    nameChoices[kind].make(names)
    store.changeUserNames(chosen)
  }
  return { commentUserNames: commentNames, onUserNameChange }
}
