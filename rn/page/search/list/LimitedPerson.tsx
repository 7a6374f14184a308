/*
 * Draws a found person as a locked card whose tap opens the dialog about the limit. After an
 * unlock the person's own record is changed first, then the list is told.
 */
import { useState } from 'react'
import { changeRecord } from '@/core/store/sharedRecord'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { BaseContactCard } from '@/page/network/card/BaseContactCard'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { LimitDialog } from '@/page/search/list/LimitDialog'

interface Props {
  person: ContactCardData
  index: number
  sid: string
  word: string
  /** The list does the same for others. */
  onUnlock?: (unlock: HighTalentUnlock) => void
}

/** Somebody who was found beyond the member's reach. A tap says why. */
export function LimitedPerson({ person, index, sid, word, onUnlock }: Props) {
  // Undefined means never tapped, and then no dialog is mounted at all. After the first tap it
  // stays mounted and only its visibility changes.
  const [isAsked, ask] = useState<boolean>()
  const unlock = (opened: HighTalentUnlock) => {
    // Setting the block to 0 goes through changeRecord because the record is shared, and a plain
    // assignment would not announce the change.
    changeRecord(person, () => (person.high_talent_block = 0))
    onUnlock?.(opened)
  }
  return (
    <>
      <BaseContactCard
        contact={person}
        position={index}
        pingback={{ sid }}
        searchKey={word}
        highlight_words={word}
        parentComponent="hightalentcard"
        lockStyleType="lock"
        lockStyleText={person.lock_style?.text}
        onClickCard={() => ask(true)}
        hideSeparator
      />
      {isAsked === undefined ? null : (
        <LimitDialog visible={isAsked} person={person} onClose={() => ask(false)} onUnlock={unlock} />
      )}
    </>
  )
}
