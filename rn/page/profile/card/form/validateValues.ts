import { toast } from '@/core/message/toast'
import {
  type FormItem,
  type FormPart,
  type FormScope,
  getItemTitle,
  getItemValue,
  isEntry,
} from '@/page/profile/card/form/FormItem'

const faultOf = (item: FormItem, scope: FormScope, extra: unknown) => {
  if (item.validator) return item.validator(item, { userInfo: scope.userInfo }, extra)
  return getItemValue(item, scope) ? null : `请选择${getItemTitle(item, scope)}`
}

/** The ids of the entries that are not as they must be, or null. The first text that is meant to be told is a toast. */
export function validateValues(
  forms: readonly FormPart[],
  scope: FormScope,
  isSilent = false,
  skipped: readonly string[] = [],
  extra?: unknown,
) {
  const faults = forms
    .filter(isEntry)
    .filter(({ id = '' }) => !skipped.includes(id))
    .flatMap(item => {
      const text = faultOf(item, scope, extra)
      return text ? [{ item, text }] : []
    })
  const told = faults.find(({ item }) => item.show_toast)
  if (told && !isSilent) toast(told.text)
  return faults.length > 0 ? faults.map(({ item }) => item.id).join(',') : null
}
