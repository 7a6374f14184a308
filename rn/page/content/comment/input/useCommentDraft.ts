import { useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { CommentDraft } from '@/page/content/comment/input/CommentDraft'

const drafts = forRun(() => new Map<string, CommentDraft>())

/** The member's draft under the key, which all pages share. Without a key it is the board's own. */
export function useCommentDraft(cacheKey?: string) {
  const { u } = usePageContext().auth_info
  const [own] = useState(() => new CommentDraft())
  if (!cacheKey) return own

  const key = `rn_comment_draft_${cacheKey}_${u ?? ''}`
  const draft = drafts().get(key) ?? new CommentDraft(key)
  drafts().set(key, draft)
  return draft
}
