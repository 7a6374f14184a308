/*
 * Sends the tracking records of a page of people, the first ones on mount and the last ones on
 * unmount. In between, the page reports who comes into view through noteSeen, which gathers the
 * ktids in a ref; at the end that set is matched against the people.
 */
import { useEffect, useRef } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const route = record({ work_save_recommend: text, from: text })

interface Options {
  isEdu: boolean
  /** The page counts the people in a header. */
  hasHeader: boolean
  people: readonly ContactCardData[]
}

/** The records of the page: that it was shown, and at its end who was seen on it, and with which tags. */
export function useExpFriendsPings({ isEdu, hasHeader, people }: Options) {
  const { req } = usePageContext()
  // A ref, so that noting someone causes no render; as a set it holds a person who scrolls by
  // twice only once.
  const seen = useRef(new Set<string>())
  const pingBackWithKey = (ping_type: string, value: unknown) =>
    ping({ event_name: 'exp_friends_tags_page', req, ping_type, value })

  const tellShow = useEffectEvent(() => {
    const extra = { expType: isEdu ? 'edu' : 'work' }
    const { work_save_recommend, from } = readRoute(req, route)
    ping({ event_name: 'recommend_button_show', req, ...(hasHeader && { work_save_recommend, from }), extra })
    if (!hasHeader) ping({ event_name: 'exp_friends_tags_page_show', req, is_edu: Number(isEdu) })
    pingBackWithKey('view', 'show')
  })
  const tellEnd = useEffectEvent(() => {
    // Walks through the people and not the set, so the order is that of the list.
    const found = people.filter(({ ktid }) => ktid && seen.current.has(ktid))
    // A tag that several people share is told once: [a, b] and [b] give [a, b].
    pingBackWithKey('tags', [...new Set(found.flatMap(({ new_tags = [] }) => new_tags.map(({ text }) => text)))])
    pingBackWithKey(
      'recommends',
      found.map(({ id }) => id),
    )
  })
  // The empty list ties both records to mount and unmount. A plain function in the cleanup would
  // keep the people of the first render.
  useEffect(() => {
    tellShow()
    return () => tellEnd()
  }, [])

  return {
    tellClose: () => pingBackWithKey('onClose', 1),
    noteSeen: useEffectEvent((ktid?: string) => void (ktid && seen.current.add(ktid))),
  }
}
