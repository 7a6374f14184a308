import { useEffect, useState } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { flag, number, text } from '@/core/record/values'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { ExposureUpload } from '@/page/network/people/ExposureUpload'

/** Looks that only some members get are named on the route. */
const route = record({ cardAbValue: number, activeStyle: text, inProfileLcpAb: flag, isWeakAddFriendButton: flag })

/** What a page wants of every person's card: the look that its route names, and to know who was seen. */
export function useCardLook(): Partial<CardProps> {
  const { req } = usePageContext()
  const [upload] = useState(() => new ExposureUpload())
  useEffect(() => {
    upload.uploadExposureData()
    return upload.close
  }, [upload])

  const [look] = useState(() => {
    const { cardAbValue = 0, activeStyle, inProfileLcpAb, isWeakAddFriendButton } = readRoute(req, route)
    return {
      card_info_type: cardAbValue,
      activeStyle,
      inProfileLcpAb: Boolean(inProfileLcpAb),
      isWeakAddFriendButton: Boolean(isWeakAddFriendButton),
      updateExposureList: upload.add,
    }
  })
  return look
}
