import { useEffect, useState } from 'react'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { openWebPage } from '@/core/navigation/openSchema'
import { useShownInFront } from '@/core/page/useShownInFront'
import { forRun } from '@/core/storage/runMemory'
import { fetchMemberGuide } from '@/page/member/fetchMemberGuide'

const { Picture } = makeParts(() => ({ Picture: netImage({ alignSelf: 'center', width: 300, maxWidth: '100%' }) }))

/** The purchase whose guide was shown last. Every open page hears of it, at about the same time. */
const told = forRun(() => ({ at: 0 }))

/** So long a purchase is news, in milliseconds: who comes back later has bought it from another page. */
const newsLast = 60_000

const isNew = (at: number) => Math.abs(at - told().at) > 1000 && Date.now() - at < newsLast

/** For a page from which memberships are bought: what the member can do now, once the page is in front again. */
export function MemberGuide() {
  const [boughtAt, setBought] = useState(0)
  useBroadcast(membershipBought, () => setBought(Date.now()))
  const isShown = useShownInFront(boughtAt > 0)
  return isShown ? <Guide key={boughtAt} boughtAt={boughtAt} /> : null
}

function Guide({ boughtAt }: { boughtAt: number }) {
  const [guide, setGuide] = useState<Awaited<ReturnType<typeof fetchMemberGuide>>>(null)
  useEffect(() => {
    if (!isNew(boughtAt)) return
    told().at = boughtAt
    // Nobody waits for it.
    fetchMemberGuide().then(setGuide, () => {})
  }, [boughtAt])
  if (!guide) return null
  const { img, height, btnText, target, targetTitle } = guide
  return (
    <OfferSheet
      picture={<Picture source={{ uri: img }} resizeMode="contain" style={{ height }} />}
      okText={btnText}
      onOk={() => openWebPage(target, targetTitle)}
    />
  )
}
