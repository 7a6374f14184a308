/*
 * Makes a form of the stored info for the pages that edit it. What was fetched lies underneath,
 * what other pages have broadcast since lies on top, and both together are the initial values. A
 * submit that passes the check goes to saveInfo, which tells the other pages; then this page
 * closes with the server's message.
 */
import { useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useForm } from '@/core/form/useForm'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import type { SoulmateInfo } from '@/page/person/soulmateApi'
import { leastTags } from '@/page/profile/edit/soulmate/interestChoice'
import { soulmateInfoChanged } from '@/page/profile/edit/soulmate/soulmateInfoChanged'
import { fetchInfo, type SoulmateValues, saveInfo, valuesOf } from '@/page/profile/edit/soulmate/storedInfo'

interface Options {
  /** Where it was saved, for the server. */
  fr: string
  /**
   * False holds the save back; the check itself tells the member why.
   */
  check?: (values: SoulmateValues) => boolean
}

export function hasEnoughTags({ selected_tags }: Pick<SoulmateValues, 'selected_tags'>) {
  const isEnough = selected_tags.length >= leastTags
  if (!isEnough) toast(`请至少选择${leastTags}个标签`)
  return isEnough
}

/** The stored info as a form. Each of its pages saves all of it, and closes. */
export function useSoulmateForm({ fr, check }: Options) {
  const { react_id } = usePageContext()
  const info = useRecord({ fetcher: fetchInfo })
  const [changed, setChanged] = useState<SoulmateInfo>()
  // A broadcast without a description takes the fetched one, as an undefined field would cover it
  // in the spread below. is_rec is not broadcast, so it stays as fetched.
  useBroadcast(soulmateInfoChanged, ({ selected_tags: interest_tags = [], description = info.data?.description }) =>
    setChanged({ interest_tags, description }),
  )
  const form = useForm({
    initial: valuesOf({ ...info.data, ...changed }),
    check,
    save: values => saveInfo(values, fr),
    onSaved: msg => goBack(react_id, 0, msg),
  })
  return { info, ...form }
}
