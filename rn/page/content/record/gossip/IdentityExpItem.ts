import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, text } from '@/core/record/values'

export const identityExpItem = record({ id, prefix: text, profession: text, suffix: text, is_verified: flag }, 'id')

/** What a member may say beside the nickname of one job, or of their studies. */
export interface IdentityExpItem extends Shaped<typeof identityExpItem> {}

/** In one line. */
export const expLabel = ({ prefix = '', profession = '', suffix = '' }: Partial<IdentityExpItem>) =>
  prefix + profession + suffix
