import { useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { Form, type FormOptions } from '@/core/form/Form'
import { usePageContext } from '@/core/page/PageContext'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'

/** What a page needs of a form: its fields' values, what is wrong with them, and what its button does. */
export function useForm<Values extends object, Answer>(options: FormOptions<Values, Answer>) {
  const { react_id } = usePageContext()
  const [form] = useState(() => new Form(options, react_id))
  const state = useSyncExternalStore(form.subscribe, form.getState)
  const { isSending } = useSyncExternalStore(form.sending.subscribe, form.sending.getState)
  const initial = useDeepCompareMemo(() => options.initial, options.initial)

  useLayoutEffect(() => {
    form.options = options
  })
  useLayoutEffect(() => form.begin(initial), [form, initial])
  const { set, submit } = form
  return { ...state, isSending, set, submit }
}
