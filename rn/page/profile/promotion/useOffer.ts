import { useEffect, useState } from 'react'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { getTryMember } from '@/page/member/tryMember'
import { promotionText } from '@/page/profile/promotion/promotionText'

const award = record({ data: number })
const getRecallAward = () => kel_get('member/deal/show_recall_award').then(readAs(award), () => ({ data: undefined }))

/** What the member is offered to be seen by more people. Until the server has said, it is the usual one. */
export function useOffer() {
  const [offer, setOffer] = useState<Parameters<typeof promotionText>[0]>({})
  useEffect(() => {
    getTryMember().then(trial => setOffer(offer => ({ ...offer, ...trial })))
    getRecallAward().then(({ data }) => setOffer(offer => ({ ...offer, show_recall_award: data })))
  }, [])
  return promotionText(offer)
}
