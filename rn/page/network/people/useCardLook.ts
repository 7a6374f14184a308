import { useEffect, useState } from 'react'
import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { number } from '@/core/record/values'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { ExposureUpload } from '@/page/network/people/ExposureUpload'

/** Looks that only some members get are named on the route. */
export const isOn = (value: unknown) => value === true || value === 'true' || Number(value) > 0

/** What a page wants of every person's card: the look that its route names, and to know who was seen. */
export function useCardLook(): Partial<CardProps> {
  const { req } = usePageContext()
  const [upload] = useState(() => new ExposureUpload())
  useEffect(() => {
    upload.uploadExposureData()
    return upload.close
  }, [upload])

  const [look] = useState(() => {
    const names = ['cardAbValue', 'activeStyle', 'inProfileLcpAb', 'isWeakAddFriendButton'] as const
    const { cardAbValue, activeStyle, inProfileLcpAb, isWeakAddFriendButton } = getReqFieldsCompatibility(req, [
      ...names,
    ])
    return {
      card_info_type: number(cardAbValue) ?? 0,
      activeStyle,
      inProfileLcpAb: isOn(inProfileLcpAb),
      isWeakAddFriendButton: isOn(isWeakAddFriendButton),
      updateExposureList: upload.add,
    }
  })
  return look
}
