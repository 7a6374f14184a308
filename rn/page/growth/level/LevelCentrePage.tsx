import { Page } from '@/components/page/Page'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { defaultMyCard } from '@/core/member/MyCard'
import { refreshMyCard } from '@/core/member/useMyCard'
import { LevelCentre } from '@/page/growth/level/LevelCentre'

/** The member's level, and what each one is good for. */
export default function LevelCentrePage() {
  const { data: card, status, errorMsg, retry } = useRecord({ fetcher: fetchCard })
  useBroadcast(membershipBought, retry)
  return card ? (
    <LevelCentre card={card} />
  ) : (
    <Page pageTitle="等级中心" loaderStatus={status} loaderErrorTitle={errorMsg} onErrorClick={retry} />
  )
}

/** What stands in for a card that nobody knows is no level. */
async function fetchCard() {
  const card = await refreshMyCard()
  if (card === defaultMyCard) throw { msg: '加载失败' }
  return card
}
