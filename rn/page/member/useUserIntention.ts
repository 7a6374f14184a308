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
  isKnown: true,
}

/** What the member uses the network for. */
export const useUserIntention = (): UserIntention => unknown
