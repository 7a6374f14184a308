import { record } from '@/core/record/record'
import { asItCame, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { askedOnce, useAskedOnce } from '@/core/storage/askedOnce'

export interface UserIntention {
  /** In the server's words. */
  profile: string
  is_potential_recruiter: 0 | 1
  is_sales: 0 | 1
  /** Works with people all day. */
  is_extrovert: boolean
  /** Both requests have ended. Until then nothing is known. */
  isKnown: boolean
}

const unknown: UserIntention = {
  ...{ profile: '', is_potential_recruiter: 0, is_sales: 0, is_extrovert: false },
  isKnown: false,
}

const answered = record({ profile: text, intention: text })
const outgoing = record({ data: asItCame<unknown>() })

const isFilled = (data: unknown) => Boolean(typeof data === 'object' && data ? Object.keys(data).length : data)

async function ask(): Promise<UserIntention> {
  try {
    const replies = await Promise.all([
      kt_get('search_front/user_intention'),
      kt_get('/member/user_type/is_general_extroverted_jobs'),
    ])
    const { profile = '', intention } = answered(replies[0]) ?? {}
    return {
      profile,
      is_potential_recruiter: intention === 'recruiter' ? 1 : 0,
      is_sales: intention === 'sales' ? 1 : 0,
      is_extrovert: isFilled(outgoing(replies[1])?.data),
      isKnown: true,
    }
  } catch {
    return { ...unknown, isKnown: true }
  }
}

const intention = askedOnce(ask)

/** What the member uses the network for. Asked for once, whoever wants to know. */
export const useUserIntention = () => useAskedOnce(intention) ?? unknown
