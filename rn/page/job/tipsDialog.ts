import { hostAsked } from '@/core/host/hostAsked'
import { KeltoNative } from '@/core/host/KeltoNative'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'

/** What a reply has to say before the next step. */
export const tips = record({ title: text, sub_title: text, positive_btn: record({ text }) })

export interface Tips extends Shaped<typeof tips> {}

/** Shows it in the host's dialog. The next step follows with its only button, or at once where the host has no dialog. */
export function showDialog({ title = '', sub_title = '', positive_btn }: Tips, next: () => void) {
  const buttons = [positive_btn?.text ?? '', '', next, () => {}] as const
  if (!hostAsked(KeltoNative.dialog_v5_a, title, sub_title, '', false, ...buttons)) next()
}
