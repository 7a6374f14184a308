/*
 * Keeps which reason form is open for which order, and sends a refund or a change of staff through
 * `takeDealStep`. The two handlers decide whether a form is needed or allowed, and the screen has
 * to render `forms` for it to appear. Success refreshes the lists and closes the form; after a
 * failure it stays open.
 */
import { useState } from 'react'
import { DealReasonSheet } from '@/page/member/seeker/deal/DealReasonSheet'
import type { DealFields } from '@/page/member/seeker/deal/dealRequests'
import { refreshDeals, takeDealStep } from '@/page/member/seeker/deal/dealSteps'
import { hasStaff, type JobPushDeal } from '@/page/member/seeker/deal/JobPushDeal'

interface Form {
  step: 'refund' | 'change'
  deal_id: number | string
  isOpen: boolean
  /** Each opening begins with an empty form. */
  opening: number
}

/** How the member asks for the money back, or for somebody else to refer him. */
export function useDealForms(fields: DealFields) {
  // Stays set after closing, so that the sheet remains mounted while hidden and the count of
  // openings goes on.
  const [form, setForm] = useState<Form>()
  const open = (step: Form['step'], deal_id: Form['deal_id']) =>
    setForm(last => ({ step, deal_id, isOpen: true, opening: (last?.opening ?? 0) + 1 }))
  // Closes just the opening that asked for it: if the answer for opening 1 comes when opening 2 is
  // up, 2 stays.
  const close = (opening?: number) =>
    setForm(form => (form?.opening === opening && form ? { ...form, isOpen: false } : form))

  async function refund(deal_id: Form['deal_id'], refund_reason = '', reason_pic_fids = '') {
    const isDone = await takeDealStep('refund', { ...fields, deal_id, refund_reason, reason_pic_fids })
    if (isDone) refreshDeals()
    return isDone
  }
  async function change(deal_id: Form['deal_id'], change_u2_reason: string, change_u2_reason_pic_fids: string) {
    const isDone = await takeDealStep('change', { ...fields, deal_id, change_u2_reason, change_u2_reason_pic_fids })
    if (isDone) refreshDeals()
    return isDone
  }

  return {
    // Without staff at work no reason is asked, and the refund goes out at the tap with empty
    // reason fields.
    onRefund: (deal: JobPushDeal) => (hasStaff(deal) ? open('refund', deal.id) : void refund(deal.id)),
    async onChangeStaff({ id: deal_id }: JobPushDeal) {
      // The server is asked first; on a refusal `takeDealStep` has already told the member why,
      // and no form opens.
      if (await takeDealStep('checkChange', { ...fields, deal_id })) open('change', deal_id)
    },
    forms: form ? (
      <DealReasonSheet
        key={form.opening}
        visible={form.isOpen}
        {...(form.step === 'refund' ? { name: '退款', longest: 50 } : { name: '更换内推人' })}
        onSubmit={async (reason, pic_fids) => {
          const submit = form.step === 'refund' ? refund : change
          if (await submit(form.deal_id, reason, pic_fids)) close(form.opening)
        }}
        onClose={() => close(form.opening)}
      />
    ) : null,
  }
}
