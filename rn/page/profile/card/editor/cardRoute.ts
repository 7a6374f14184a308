import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, number, text } from '@/core/record/values'

const route = record({
  /** Unset for the community, which asks for a few fields alone. */
  showHeadline: flag,
  headline: text,
  showBirthday: flag,
  showHometown: flag,
  from: text,
  from_resume: flag,
  first_work_time: text,
  /** 1 while others see the nickname. */
  profile_privacy_protect: number,
})

export const useCardRoute = () => useRoute(route)
