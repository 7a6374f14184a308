/*
 * On mount, looks up the latest job and then skill tags to recommend for it, and keeps both
 * together as one card until the caller removes it.
 */
import { useEffect, useState } from 'react'
import type { WorkExp } from '@/core/member/WorkExp'
import { getLatestWorkExp } from '@/page/job/latestWorkExp'
import { recommendSkillTags } from '@/page/profile/edit/recommendSkillTags'

/** What the tag card is about: only while the latest job has no tags. */
export function useTagCard() {
  const [card, setCard] = useState<{ exp: WorkExp; recommended: readonly string[] }>()
  useEffect(() => {
    const ask = async () => {
      const exp = await getLatestWorkExp()
      if (!exp?.id || exp.tags?.length) return
      const recommended = await recommendSkillTags(exp)
      if (recommended.length > 0) setCard({ exp, recommended })
    }
    // A failed request leaves the card unset, just as when there is nothing to recommend.
    ask().catch(() => {})
  }, [])
  return { card, removeCard: () => setCard(undefined) }
}
