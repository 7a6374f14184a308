import { suggestionChosen, suggestionsClosed } from '@/components/picker/suggestionPickers'
import { broadcastOf } from '@/core/events/broadcastOf'

interface Answer {
  sug_type: string
  [field: string]: unknown
}

export const nameChosen = broadcastOf<Answer>({ action: suggestionChosen })

/** Whoever waits for a choice waits no longer. */
export const leftWithoutName = broadcastOf<Answer>({ action: suggestionsClosed })

/** A school that was not known has been submitted. */
export const schoolEntryCreated = broadcastOf<object>({ action: 'ProfileCreateSchoolEntrySuccess' })
