import { toJson } from '@/core/host/Json'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { listOf, number, text } from '@/core/record/values'
import { kel_post } from '@/core/request/kel_get'
import { err_to_msg } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'

// The server judges what members write of themselves: a value can be suspect, or refused.

/** The fields that it judges, as it names them. */
export const BadInputInterceptType = {
  Realname: 'realname',
  Company: 'company',
  Position: 'position',
  WorkDepartment: 'work_department',
  WorkDesc: 'work_desc',
  School: 'school',
  EduDepartment: 'edu_department',
  EduDesc: 'edu_desc',
  Address: 'address',
  Headline: 'headline',
} as const

export type InterceptType = (typeof BadInputInterceptType)[keyof typeof BadInputInterceptType]

export const BadInputInterceptLevel = { Suspect: 1, Reject: 2 } as const

/** Where a record has the field. */
export const InterceptTypeToInfoMap: Readonly<Record<string, string>> = {
  realname: 'realname',
  company: 'company',
  position: 'position',
  work_department: 'department',
  work_desc: 'description',
  school: 'school',
  edu_department: 'department',
  edu_desc: 'description',
  address: 'address',
  headline: 'headline',
}

/** The flag that marks the field as refused, until the member writes another value. */
export const InfoParamToRefillMap: Readonly<Record<string, string>> = {
  realname: 'refill_realname',
  company: 'refill_company',
  position: 'refill_position',
  department: 'refill_department',
  description: 'refill_desc',
  school: 'refill_school',
  address: 'refill_address',
  headline: 'refill_headline',
}

export const judged = record({ data: listOf(record({ field_type: text, level: number })) })

/** What there is to judge of a record. */
export const valuesOf = (data: object, types: readonly string[]) =>
  types.flatMap(field_type => {
    const field: unknown = Reflect.get(data, InterceptTypeToInfoMap[field_type] ?? '')
    return field ? { field_type, field } : []
  })

/** The refill flags of the values that the server refuses, or nothing to say when there is nothing to judge. */
export async function checkFields(data: object, types: readonly string[], uid?: string | number) {
  const fields = valuesOf(data, types)
  if (fields.length === 0) return { flags: {}, judgements: [] }
  const reply = await kel_post('user/v3/batch_check_field?', { uid, field_list: toJson(fields) }).then(readAs(judged))
  const judgements = reply.data ?? []
  const flags: Record<string, true> = {}
  for (const { field_type = '', level } of judgements) {
    const flag = InfoParamToRefillMap[InterceptTypeToInfoMap[field_type] ?? '']
    if (flag && level === BadInputInterceptLevel.Reject) flags[flag] = true
  }
  return { flags, judgements }
}

interface BatchCheck<Data> {
  originData?: Data | null
  updateData?: (data: Data) => void
  pageType?: string
  context?: Pick<PageContextValue, 'auth_info'>
  needCheckList?: readonly string[] | null
  defaultCheckList?: readonly string[] | null
}

const usualTypes = [BadInputInterceptType.Realname, BadInputInterceptType.Company, BadInputInterceptType.Position]

/** Asks which of the record's values are refused by now, marks them on it, and hands it back. */
export async function batchCheckField<Data extends object>(check: BatchCheck<Data>) {
  const { originData, updateData, pageType, context, needCheckList, defaultCheckList } = check
  if (!context) return
  const track = (action: string, fields?: object) =>
    ping('profile_batch_check_field_track', { page_type: pageType, action, ...fields })
  if (!originData) return track('no_origin_data')

  track('getNeedCheckList', { checkList: toJson(needCheckList) })
  const types = needCheckList ?? defaultCheckList ?? usualTypes
  track('begin_req', { checkList: toJson(types), fieldList: toJson(valuesOf(originData, types)) })
  try {
    const { flags, judgements } = await checkFields(originData, types, context.auth_info.u)
    track('req_ok', { resData: toJson(judgements) })
    Object.assign(originData, flags)
    updateData?.(originData)
  } catch (error) {
    track('req_error', { err_msg: err_to_msg(error) })
  }
}

interface Intercepted {
  /** The failure of the save. */
  e: { level?: number }
  text: string
  onCancel?: () => void
  onSure?: () => void
  pingParams?: object
}

/** Asks whether a suspect value is meant, and says that a refused one will not do. */
export function showBadInputInterceptDialog({ e, text, onCancel, onSure, pingParams }: Intercepted) {
  const { level = -1 } = e
  const track = (action: string) =>
    ping('profile_bad_input_intercept_save_track', {
      error_text: encodeURIComponent(text),
      level,
      ...pingParams,
      action,
    })
  const answer = (action: string, then?: () => void) => () => {
    track(action)
    then?.()
  }
  track('begin')
  if (level === BadInputInterceptLevel.Reject) toast(text)
  if (level !== BadInputInterceptLevel.Suspect) return
  showDialog('提示', text, [
    { text: '重新输入', onPress: answer('req_suspect_dialog_ok_click', onCancel) },
    { text: '确认保存', onPress: answer('req_suspect_dialog_cancel_click', onSure) },
  ])
}
