import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { postWithPingProfile } from '@/core/request/postWithPingProfile'
import type { Reply } from '@/core/request/Reply'
import { appendParams } from '@/core/util/urls'

/** What is done to one job or to one entry of the studies, as the server numbers it. */
export const updateCodes = {
  work: { update: 1, add: 2, delete: 3 },
  education: { update: 4, add: 5, delete: 6 },
} as const

export type ExpKind = keyof typeof updateCodes

/** `user` is the member's whole new record, for the host as it came. */
export interface UpdateReply extends Reply {
  user?: { sus_msg?: string; [field: string]: unknown }
  /** Of what was added. */
  update_id?: number
}

interface Update {
  t: number
  infos: object
  /** Further fields of the form. */
  fields?: object
  context: { req: RouteRecord; auth_info: Partial<AuthInfo> }
  key: string
  event_name: string
  pingExtra?: object
}

/** The one road by which jobs and studies are saved and deleted. It rejects with the fields of the refusal beside `msg`. */
export const postUpdateBg = ({ t, infos, fields, context, ...record }: Update) =>
  postWithPingProfile<UpdateReply>({
    url: appendParams(`${AppConfig.online_url}user/v3/update_bg`, { ...context.auth_info, t }),
    body: { infos: toJson(infos), ...fields },
    context,
    ...record,
  })
