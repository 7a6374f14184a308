import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, number, text } from '@/core/record/values'

export const huntStateOption = record({ id: number, val: filledText, option_desc: text, icon: text }, 'id', 'val')

/** How open a member can be for other work: an entry of `hunt_state_meta`. */
export interface HuntStateOption extends Shaped<typeof huntStateOption> {}
