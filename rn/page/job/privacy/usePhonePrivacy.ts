import { useCallback, useEffect, useState } from 'react'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import {
  getPhonePrivacy,
  type PhonePrivacy,
  type PhonePrivacyData,
  savePhonePrivacy,
} from '@/page/job/privacy/phonePrivacy'

/** Who may call a seeker, and when. What could not be loaded shows as it is for newcomers. */
export function usePhonePrivacy() {
  const [status, setStatus] = useState<'loading' | 'finished'>('loading')
  const [data, setData] = useState<PhonePrivacyData>({})

  const load = useCallback(() => getPhonePrivacy().then(setData, toast_error_handler), [])
  useEffect(() => {
    load().finally(() => setStatus('finished'))
  }, [load])

  const save = (changes: PhonePrivacy) =>
    showProgressWhenSlow(savePhonePrivacy(changes)).then(
      saved => setData(known => ({ ...known, privacy_data: { ...known.privacy_data, ...changes, ...saved } })),
      toast_error_handler,
    )
  return { status, data, load, save }
}
