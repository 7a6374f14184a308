import { forRun } from '@/core/storage/runMemory'

const counter = forRun(() => ({ next: 1 }))

/** A key that is new in this run. */
export const nextActionKey = () => `kelto_rn_actions_${counter().next++}`
