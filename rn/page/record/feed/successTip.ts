import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

const tipWithButton = record({ text, btn_text: text, target: text, type: number, track_type: id })

/** What is said of a post that has just gone online: words alone, or with a button for what can be done next. */
export const successTip = (value: unknown) => text(value) ?? tipWithButton(value)

export type SuccessTip = Shaped<typeof successTip>
