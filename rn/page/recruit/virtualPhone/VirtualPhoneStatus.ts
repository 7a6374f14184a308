import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, number, text } from '@/core/record/values'

const status = record({
  /** What the call button does. */
  call_state_new: number,
  call_state: number,
  reach_type: number,
  /** Why no call is possible, or what to mind before one. */
  call_tip_new: text,
  /** 3 for who has proved to be the person that the profile names. */
  verify_status: record({ identification_status: number }),
  /** What the server calls the last attempt to reach the talent. */
  reach_id: id,
  /** Only when true, a service for companies is offered in the place of a call. */
  enterprise_call_tip: asItCame<unknown>(),
})

/** Whether one member can phone another without either seeing the other's number. */
export interface VirtualPhoneStatus extends Shaped<typeof status> {}

export const virtualPhoneStatus = status
