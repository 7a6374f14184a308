import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

const friendTags = record({ tags: listOf(text) })

/** What the friends have in common whom the viewer shares with a member. Asked once. */
export function useHeaderData(u2 = '') {
  const [state, setState] = useState<{ data: { tags?: string[] }; init: boolean }>({ data: {}, init: false })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    const done = (data = {}) => setState({ data, init: true })
    kt_get('sdk/network/get_common_friend_tags', { u2 }, AppConfig.node).then(
      reply => done(friendTags(reply)),
      () => done(),
    )
  }, [])
  return state
}
