import { record } from '@/core/record/record'
import { flag, number } from '@/core/record/values'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useIsCollecting } from '@/page/person/data/useIsCollecting'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'

const experiment = record({ exp: number })
const tip = record({ show: flag })

/** Whether the page explains how people are collected. Each question is asked only when the one before allows it. */
export function useFetchCollectTipStatus() {
  const { isMe, card } = useFetchBasic().data ?? {}
  const isCollecting = useIsCollecting()
  const { data: { exp } = {} } = useProfileRequest(
    Boolean(isCollecting) && !isMe && 'contact/v5/tab/collect_exp',
    experiment,
    {
      host: 'server',
      fallback: { exp: 0 },
    },
  )
  const isStranger = !isMe && card?.dist !== 1 && card?.is_co !== 1
  return useProfileRequest(exp === 1 && isStranger && 'sdk/profile/get_guide_collect_tip_show', tip, { fallback: {} })
}
