import { getCompatibleArray } from '@/core/config/getCompatibleArray'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'

/** An entry of the trees from which members choose: industries, directions, categories of positions. */
export interface Branch {
  code: string
  name: string
  /** Those below it. */
  sub?: Branch[]
}

const branch: Shape<Branch> = record({ code: text, name: text, sub: value => listOf(branch)(value) }, 'code', 'name')

/** The tree in a reply, which gives it either bare or under that name. */
export const readBranches = (reply: unknown, field: string) => listOf(branch)(getCompatibleArray(reply, field)) ?? []
