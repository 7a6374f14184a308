type Id = number | string

/** What the member chose in the post, and may say more about in a comment. */
export interface SupplementPromptDraft {
  /** "value": an attitude to the post; else an answer in its poll. */
  type: 'vote' | 'value'
  option_ids: Id[]
  /** The chosen options in words. */
  selection_text: string
}

export interface SupplementDraft extends SupplementPromptDraft {
  /** The comment shows the choice. */
  checked?: boolean
}

/** What goes with the comment: nothing where the member does not show the choice. */
export const getActiveSupplementDraft = <Draft extends SupplementDraft>(draft?: Draft | null) =>
  draft?.checked ? draft : undefined
