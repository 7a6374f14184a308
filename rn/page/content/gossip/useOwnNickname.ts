import { useEffect, useState } from 'react'
import { offeredNames, readNames } from '@/page/content/comment/identity/storedNames'
import { findName, unnamed } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** Stands beside every anonymous text for which there is no other name to choose. */
export function useOwnNickname() {
  const [name, setName] = useState<CommentUserName>(unnamed.nickname)
  useEffect(() => {
    readNames(offeredNames.gossip).then(names => setName(known => ({ ...known, ...findName(names, known) })))
  }, [])
  return name.display_name
}
