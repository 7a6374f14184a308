import { useState } from 'react'

const longest = 200

/** The state of a form in which one chooses and comments. With another key it begins anew, but for the comment. */
export function useShow(key: unknown) {
  const fresh = { key, select_index: undefined as number | undefined, select_text: [] as readonly string[], show: true }
  const [form, setForm] = useState(fresh)
  const [desc, setDesc] = useState('')
  const current = form.key === key ? form : fresh
  if (current !== form) setForm(current)

  const change = (fields: Partial<typeof fresh>) => setForm(form => ({ ...form, ...fields }))
  return {
    select_index: current.select_index,
    /** Another choice has other texts. */
    changeSelectIndex: (select_index?: number) =>
      setForm(form => (form.select_index === select_index ? form : { ...form, select_index, select_text: [] })),
    select_text: current.select_text,
    changeSelectText: (select_text: readonly string[]) => change({ select_text }),
    desc,
    changeDesc: (text?: string | null) => setDesc((text ?? '').trim().slice(0, longest)),
    show: current.show,
    changeShow: (show: boolean) => change({ show }),
  }
}
