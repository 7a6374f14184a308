import { useEffect, useState } from 'react'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import {
  getMentionShortcuts,
  type MentionShortcut,
  saveMentionShortcut,
} from '@/page/content/comment/input/mentionShortcuts'

const tipSeen = 'rn_comment_mention_tip'

/** Whom the member mentioned last, behind a button of the input. A note tells of it until it has been tapped. */
export function useMentionShortcuts(u?: string) {
  const [list, setList] = useState<readonly MentionShortcut[]>([])
  const [isOpen, setOpen] = useState(false)
  const [hasTip, setTip] = useState(false)
  useEffect(() => {
    getMentionShortcuts(u).then(setList)
    readBooleanByUser(tipSeen, false, isSeen => setTip(!isSeen))
  }, [u])

  const closeTip = () => {
    setTip(false)
    writeBooleanByUser(tipSeen, true)
  }
  return {
    list,
    isOpen,
    tip: hasTip ? '点这里，快速 @ 最近提到的人' : undefined,
    note: (mention: MentionShortcut) => saveMentionShortcut(mention, u).then(setList),
    closeTip,
    toggle() {
      setOpen(!isOpen)
      closeTip()
    },
  }
}
