import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, text } from '@/core/record/values'

const fields = record({ id, prefix: text, profession: text, suffix: text, is_verified: flag }, 'id')

/** What a member may say beside the nickname of one job, or of their studies. */
export interface IdentityExpItem extends Shaped<typeof fields> {}

/** A label without words is none. */
export const identityExpItem: Shape<IdentityExpItem> = value => {
  const item = fields(value)
  return item && expLabel(item) ? item : undefined
}

/** In one line. */
export const expLabel = ({ prefix = '', profession = '', suffix = '' }: Partial<IdentityExpItem>) =>
  prefix + profession + suffix
