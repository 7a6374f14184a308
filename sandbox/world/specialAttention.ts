import { worldPart } from './worldPart'

/** Whom members watch closely, and of what they want to be told, as `1001 1005`. */
export const specialAttention = worldPart(
  () =>
    new Map([
      ['1001 1005', ['op_new_feed']],
      ['1001 1016', ['op_new_feed']],
      ['1004 1018', ['op_login_in', 'op_work_update', 'op_new_feed']],
      ['1004 1101', ['op_new_feed']],
    ]),
)

/** How many people somebody without a membership may watch. */
export const watchedAtMost = 3
