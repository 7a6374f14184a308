import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf } from '@/core/events/broadcastOf'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/job/serverPaths'

const settings = record({
  /** 1 while recruiters call by a number of the network's. */
  status: number,
  /** Who may call. */
  caller_category: number,
  /** So many calls in so many days. */
  calls_limit: number,
  days_limit: number,
  suggest_contact_time: number,
})

export interface PhonePrivacy extends Shaped<typeof settings> {}

/** Another page has changed them. */
export const phonePrivacyChanged = broadcastOf({ action: 'virtual_phone_privacy_changed', data: settings })

const plain: Shape<number | string> = value =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined
const option = record(
  { value: (value => (Array.isArray(value) ? listOf(plain)(value) : plain(value))) as Shape<PhoneValue>, label: text },
  'value',
  'label',
)

type PhoneValue = number | string | (number | string)[]

/** Of the frequency, the value is a pair: calls and days. */
export interface PhoneOption extends Shaped<typeof option> {}

const answer = record({
  privacy_data: settings,
  caller_category_config: listOf(option),
  call_frequency_config: listOf(option),
  suggest_contact_time_config: listOf(option),
})

export interface PhonePrivacyData extends Shaped<typeof answer> {}

export const getPhonePrivacy = (): Promise<PhonePrivacyData> =>
  kel_get('/job/v3/virtual_phone/get_privacy', { fr: 'vcall_privacy' }).then(readAs(answer))

/** Answers all settings, as they are now. */
export const savePhonePrivacy = (changes: PhonePrivacy): Promise<PhonePrivacy> =>
  kel_get(serverPaths.virtualPhoneSettings, changes, AppConfig.node, { outlivesPage: true })
    .then(readAs(record({ privacy_data: settings })))
    .then(({ privacy_data }) => privacy_data ?? {})
