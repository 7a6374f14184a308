/*
 * Joins the first read of the settings, the broadcasts of other pages and the saving of choices
 * into one view for the page.
 */
import { pickBy } from 'es-toolkit'
import { useRef, useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useSetting } from '@/core/form/useSetting'
import { useRecord } from '@/core/list/useRecord'
import {
  getPhonePrivacy,
  type PhonePrivacy,
  type PhonePrivacyData,
  phonePrivacyChanged,
  savePhonePrivacy,
} from '@/page/job/privacy/phonePrivacy'

const settingsOf = ({ privacy_data = {} }: PhonePrivacyData) => privacy_data

/** Who may call a seeker, and when. `settings` is what the server has; without them nobody knows. */
export function usePhonePrivacy() {
  const record = useRecord({ fetcher: getPhonePrivacy })
  // Once a broadcast has come, its settings win over the first read.
  const [told, hear] = useState<PhonePrivacy>()
  useBroadcast(phonePrivacyChanged, hear)
  /** The server sets more than what was chosen. */
  const answer = useRef<PhonePrivacy>(undefined)
  const { value: settings, ...setting } = useSetting<PhonePrivacy>(told ?? (record.data && settingsOf(record.data)), {
    title: '手机号隐私保护',
    async save(wished) {
      // Sends only what differs: with 3 calls in 1 day in force, wishing 5 in 1 sends calls_limit
      // alone.
      answer.current = await savePhonePrivacy(pickBy(wished, (value, name) => value !== settings?.[name]))
    },
    async ask() {
      // Forgets the answer of an earlier save, which tell would otherwise lay over the freshly
      // read settings.
      answer.current = undefined
      return settingsOf(await getPhonePrivacy())
    },
    // The server's answer is spread last, so it wins over the choice.
    tell: settings => phonePrivacyChanged.send({ ...settings, ...answer.current }),
  })
  const { wished = {}, isAtWork } = setting
  return {
    data: record.data ?? {},
    settings,
    status: record.status === 'loading' || (!settings && isAtWork) ? ('loading' as const) : ('error' as const),
    retry: record.data ? setting.retry : record.retry,
    isOnItsWay: (name: keyof PhonePrivacy) => isAtWork && wished[name] !== settings?.[name],
    // Keeps wishes that are still open, so a second choice doesn't drop the first.
    save: (changes: PhonePrivacy) => void setting.choose({ ...wished, ...changes }),
  }
}
