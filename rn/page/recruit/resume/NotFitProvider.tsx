import { createContext, type ReactNode, use, useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { filledText, listOf, text } from '@/core/record/values'
import { MARK_NOT_FIT } from '@/page/recruit/recruiterConstants'
import { ActionRows } from '@/page/recruit/resume/ActionRows'
import { processResume, type ResumeOptions } from '@/page/recruit/resume/processResume'
import { serverPaths } from '@/page/recruit/serverPaths'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

/** `onBegin` follows the choice of a reason, which it is told: before that nothing is decided. */
type MarkNotFit = (
  item: TalentItem,
  options?: ResumeOptions,
  onBegin?: (unmatch_type?: string) => void,
) => Promise<boolean | undefined>

const reason = record({ unmatch_type: filledText, name: filledText }, 'unmatch_type', 'name')
const readUnmatchInfo = readAs(record({ last_choose: text, by_reason: listOf(reason) }))

/** What the recruiter chose last time, and the reasons to offer. */
export const get_unmatch_info = async () => readUnmatchInfo(await workbenchGet(serverPaths.unmatchInfo))

const NotFitContext = createContext<MarkNotFit>((item, options, onBegin) => {
  onBegin?.()
  return processResume(item, MARK_NOT_FIT, options)
})

/** For the button "不合适". It answers whether the applicant is marked, once the recruiter has chosen why. */
export const useMarkNotFit = () => use(NotFitContext)

interface Question {
  reasons: readonly { unmatch_type?: string; name?: string }[]
  answer: (unmatch_type?: string) => void
}

/** For all who want no question any more. */
const always = 'all'

/** Asks for a list of applicants why somebody does not fit, unless the recruiter has said that it is always the same. */
export function NotFitProvider({ children }: { children: ReactNode }) {
  // The reasons stay while the sheet sinks away.
  const [question, setQuestion] = useState<Question>()
  const [isOpen, setOpen] = useState(false)
  const [mark] = useState((): MarkNotFit => {
    const chooseReason = (reasons: Question['reasons']) =>
      new Promise<string | undefined>(answer => {
        setQuestion({ reasons, answer })
        setOpen(true)
      })
    return async (item, options, onBegin) => {
      const info = await openAfterAsking(`reasons for ${item.uid} ${item.ejid}`, () =>
        showProgressWhenSlow(get_unmatch_info()).catch(error => void toast_error_handler(error)),
      )
      if (!info) return
      const { last_choose, by_reason = [] } = info
      const isAsked = last_choose !== always && by_reason.length > 0
      const unmatch_type = isAsked ? await chooseReason(by_reason) : last_choose === always ? always : undefined
      if (isAsked && !unmatch_type) return
      onBegin?.(unmatch_type)
      return processResume(item, MARK_NOT_FIT, { ...options, unmatch_type })
    }
  })
  const choose = (unmatch_type?: string) => {
    setOpen(false)
    question?.answer(unmatch_type)
  }
  return (
    <NotFitContext value={mark}>
      {children}
      <PopupModal visible={isOpen} title="不合适的原因" footer={null} onClose={() => choose()}>
        <ActionRows
          actions={(question?.reasons ?? []).map(({ unmatch_type, name }) => ({
            name,
            onPress: () => choose(unmatch_type),
          }))}
        />
      </PopupModal>
    </NotFitContext>
  )
}
