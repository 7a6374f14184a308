/*
 * Looks up the latest job once, when the row mounts, and shows a card of recommended skill tags
 * for it. The row stays empty until both lookups are through, and closing the card clears the
 * state.
 */
import { useEffect, useState } from 'react'
import type { WorkExp } from '@/core/member/WorkExp'
import { LatestWorkExpTagCard } from '@/page/job/home/guide/LatestWorkExpTagCard'
import { getLatestWorkExp } from '@/page/job/latestWorkExp'
import { recommendSkillTags } from '@/page/person/tag/recommendSkillTags'

/** The tag card, as long as the latest job has no tags. */
export default function TagCardRow({ saveCallback }: { saveCallback: () => void }) {
  const [card, setCard] = useState<{ exp: WorkExp; recommended: readonly string[] }>()
  useEffect(() => {
    const ask = async () => {
      const exp = await getLatestWorkExp()
      // A job without an id is passed over as well.
      if (!exp?.id || exp.tags?.length) return
      const recommended = await recommendSkillTags(exp)
      if (recommended.length > 0) setCard({ exp, recommended })
    }
    ask().catch(() => {})
  }, [])
  return card ? (
    <LatestWorkExpTagCard {...card} saveCallback={saveCallback} removeCard={() => setCard(undefined)} />
  ) : null
}
