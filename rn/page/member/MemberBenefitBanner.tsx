/*
 * Fetches a tip for an active member and lays it over the results for five seconds. Expiring
 * storage decides whether one is due, and a fetched tip then sets the mark. What is on screen is
 * separate state, so setting the mark does not take the tip away.
 */
import { useEffect, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { useExpiringStorage } from '@/core/storage/useExpiringStorage'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { fetchMemberTip } from '@/page/member/market/fetchMemberTip'
import { useMemberState } from '@/page/member/useMemberState'

const { Tip, Icon } = makeParts(() => ({
  Tip: view({
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: '#fbefd9',
    // What it lies over can be tapped.
    pointerEvents: 'none',
  }),
  Icon: netImage({ width: 16, height: 16, marginRight: 6 }),
}))
const words = { fontSize: 13, lineHeight: 18, color: '#724804' }

/**
 * 86400000 ms are one day.
 */
const oncePerDay = 'benefit_banner_showed2:86400000'
/** Long enough to be read. Then the people below it can be seen again. */
const shownFor = 5000

/** Tells a member over the results what the membership has found, at most once a day. */
export function MemberBenefitBanner({ totalContacts }: { totalContacts: number }) {
  const [wasShown, setShown, isRead] = useExpiringStorage(oncePerDay, 0)
  const isActive = useMemberState().mem_st === 1
  const [tip, setTip] = useState<Awaited<ReturnType<typeof fetchMemberTip>>>()
  // False until storage has been read, so a tip already seen today is not asked for again.
  const isDue = isRead && !wasShown && isActive

  const ask = useEffectEvent(async () => {
    // A failure counts as no tip. The mark then stays unset, and the next mount may try again.
    const tip = await fetchMemberTip(totalContacts).catch(() => undefined)
    if (!tip) return
    setTip(tip)
    setShown(1)
  })
  // Depends on `isDue` alone: a new `totalContacts` does not ask again, and `ask` uses the count
  // of the latest render.
  useEffect(() => {
    if (isDue) ask()
  }, [isDue])
  useEffect(() => {
    if (!tip) return
    const end = setTimeout(() => setTip(undefined), shownFor)
    // Stops the timer on unmount or when another tip takes over, so an old timer cannot cut a new
    // tip short.
    return () => clearTimeout(end)
  }, [tip])

  return tip ? (
    <Tip accessibilityRole="alert">
      {tip.icon ? <Icon source={{ uri: tip.icon }} /> : null}
      <DrefRichText text={tip.text} style={words} />
    </Tip>
  ) : null
}
