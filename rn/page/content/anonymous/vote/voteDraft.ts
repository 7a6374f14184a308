import { record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'

interface VoteOptionDraft {
  option_content: string
}

export interface VoteDraft {
  subject: string
  options: readonly VoteOptionDraft[]
  /** Which option takes the focus, counted from 1; 0 for none. */
  input_index: number
  /** 1 for a single choice, -1 for several. */
  upperLimit: number
  allowDirectView: number
}

export const longestSubject = 40
export const longestOption = 15
export const [fewestOptions, mostOptions] = [2, 10]

const emptyOption: VoteOptionDraft = { option_content: '' }
const handedOver = record({ subject: text, options: listOf(record({ option_content: text })) })

/** The opening page may hand a vote over to start from. */
export function draftFrom(data: unknown): VoteDraft {
  const { subject = '', options = [] } = handedOver(data) ?? {}
  return {
    subject,
    options:
      options.length > 0
        ? options.map(({ option_content = '' }) => ({ option_content }))
        : [emptyOption, { ...emptyOption }],
    input_index: 0,
    upperLimit: 1,
    allowDirectView: 0,
  }
}

export function withNewOption({ options }: VoteDraft): Partial<VoteDraft> {
  return { options: [...options, { ...emptyOption }], input_index: options.length + 1 }
}

/** What the member has to do before the vote can be created. */
export function lackOf({ subject, options }: VoteDraft) {
  if (!subject) return '请输入投票标题'
  return options.some(({ option_content }) => !option_content) ? '请完善投票内容' : undefined
}
