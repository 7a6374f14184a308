import { AppConfig } from '@/core/config/AppConfig'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs, record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { get, post } from '@/core/request/formPost'
import { parse_json_info2 } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import { serverPaths } from '@/page/person/data/serverPaths'

type Login = Partial<AuthInfo>

const entryState = record({ data: record({ school_entry_censor_id: id }) })

const address = (path: string, login: Login, fields?: object) =>
  appendParams(`${AppConfig.online_url}${path}`, { ...fields, ...login })

/** The id of its review, when the member has submitted the school before. */
export const fetchEntryState = async (entry: string, login: Login) =>
  (
    await get(address(serverPaths.schoolEntryState, login, { entry }))
      .then(parse_json_info2)
      .then(readAs(entryState))
  ).data?.school_entry_censor_id

/** Submits a school to the review, and answers the id of that. */
export const submitEntry = async (entry: string, login: Login) =>
  (
    await post(address(serverPaths.submitSchoolEntry, login), { body: { entry } })
      .then(parse_json_info2)
      .then(readAs(entryState))
  ).data?.school_entry_censor_id
