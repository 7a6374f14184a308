/*
 * Holds the latest guide broadcast for this page and scene with `show` 1, and hands out its setter
 * too.
 */
import { useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import type { HighValueGuide } from '@/page/member/getHighValueGuide'
import { retainInfoTold } from '@/page/network/friend/combineRetainReq'

/** The membership that is offered on this page in that scene. */
export function useAddfrRetainInfoBroadcast(scene = '', react_id = '') {
  const [guide, setGuide] = useState<HighValueGuide['high_value_guide']>()
  useBroadcast(retainInfoTold, told => {
    // Missing ids and scenes count as empty strings, so the defaults match a broadcast without
    // either.
    const isMeant = String(told.react_id ?? '') === react_id && (told.scene ?? '') === scene
    if (isMeant && told.high_value_guide?.show === 1) setGuide(told.high_value_guide)
  })
  return { guide, setGuide }
}
