import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

/** An industry, and those that it is made of. */
export interface IndustryBranch {
  code?: number | string
  name?: string
  sub?: IndustryBranch[]
}

const branch: Shape<IndustryBranch> = value => record({ code: id, name: text, sub: listOf(branch) })(value)

/** Answers the tree of industries in which jobs are offered as `mapping_pfs`. */
export const getMappingPfs = (query: object = {}) =>
  kel_get('sdk/jobs/get_mapping_pfs', query, AppConfig.node).then(readAs(record({ mapping_pfs: listOf(branch) })))

/** What the server makes of a few letters. */
export const searchMappingPfs = <Reply>(query: object) =>
  kel_get<Reply>('sdk/jobs/get_profession_sugs', query, AppConfig.node)
