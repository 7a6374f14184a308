import { useCallback, useEffect, useRef, useState } from 'react'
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

  /** Answers whether it came. */
  const load = useCallback(async () => {
    try {
      setData(await getPhonePrivacy())
      return true
    } catch (error) {
      toast_error_handler(error)
      return false
    }
  }, [])
  useEffect(() => {
    load().finally(() => setStatus('finished'))
  }, [load])

  /** One after the other: each answer tells all settings, and an older one would undo a newer choice. */
  const lastSave = useRef(Promise.resolve())
  const save = (changes: PhonePrivacy) => {
    const saving = lastSave.current.then(() => savePhonePrivacy(changes))
    lastSave.current = showProgressWhenSlow(saving).then(
      saved => setData(known => ({ ...known, privacy_data: { ...known.privacy_data, ...changes, ...saved } })),
      toast_error_handler,
    )
  }
  return { status, data, load, save }
}
