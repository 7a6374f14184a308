import type { FieldErrors } from '@/core/form/Form'
import { toast } from '@/core/message/toast'
import type { FormType } from '@/page/recruit/publish/data/formatDataForSave'
import { FORM_FIELDS, type FormField, REG_NOT_EMPTY } from '@/page/recruit/publish/data/formFields'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'

interface Known {
  formType: FormType
  /** Industries are asked for, and there are some to choose from. */
  isV41: boolean
  isGetMappingFps: boolean
  /** That of the position as it was loaded. */
  industry: string
}

function reasonsFor(key: string, field: FormField, params: JobParams, known: Known): (string | undefined)[] {
  const { label, optType, reg = [], regMsg = [] } = field
  switch (key) {
    case 'address': {
      const { province = '', city = '', address = '' } = params
      return REG_NOT_EMPTY(province + city + address) ? [optType + label] : []
    }
    case 'position_type':
      return params.position_type ? [] : [optType]
    case 'industry':
      if (known.isV41) {
        const isAsked = known.isGetMappingFps && (known.formType === 'publish' || known.industry !== '')
        return isAsked && !params.industry ? [optType] : []
      }
  }
  const value: unknown = Reflect.get(params, key)
  return reg.flatMap((refuses, place) => (refuses(value) ? (regMsg[place] ?? optType + label) : []))
}

/** Whether the position can go out as it is; else what is wrong, by field, of which the first is told. */
export function checkParam(
  params: JobParams,
  known: Known,
  toasts = true,
  fields: Record<string, FormField> = FORM_FIELDS,
): FieldErrors<JobParams> | boolean {
  if (Object.keys(params).length === 0) return false
  const refusals = Object.entries(fields).flatMap(([key, field]) => {
    const [reason] = reasonsFor(key, field, params, known)
    return reason ? [[key, reason] as const] : []
  })
  if (refusals.length === 0) return true
  if (toasts) toast(refusals[0]?.[1])
  return Object.fromEntries(refusals)
}
