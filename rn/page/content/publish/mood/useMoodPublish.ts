/*
 * Holds the draft of a mood and decides when it may be sent or left. Sending runs through
 * useSending, whose isSending closes canPublish for that time; on success the new post is
 * broadcast and the page closes. Leaving asks first if something would be lost.
 */
import { useState } from 'react'
import { useSelector } from 'react-redux'
import { useSending } from '@/core/form/useSending'
import type { app } from '@/core/message/createRootDialog'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import type { MoodDraft } from '@/page/content/publish/mood/MoodPublishView'
import { type MoodConfig, moodPublished, publishMood } from '@/page/content/publish/mood/moodApi'

interface State {
  app: ReturnType<typeof app>
}

const dialogShown = 'network_pub_mood_feed_page_dialog_show'

/** A mood from the first word until it is online, or the member leaves. */
export function useMoodPublish({ feed_type }: MoodConfig = {}) {
  const { react_id, req } = usePageContext()
  const dialog = useSelector(({ app }: State) => app.get('dialog'))
  const [draft, setDraft] = useState<MoodDraft>({ title: '', text: '' })
  const { mood, title, text } = draft

  const track = (event_name: string, fields: object = {}) => ping({ event_name, req, mood_version: '2.0', ...fields })
  const close = () => goBack(react_id)

  // The order matters: a request that fails throws at the await, so neither the broadcast nor the
  // success event goes out and the page stays open with its draft. A reply without a feed still
  // closes the page, but there is nothing to broadcast.
  const { isSending, send } = useSending(async () => {
    if (!mood) return
    track('friend_pup_confirm_click', { type: 'mood', moodId: mood.id, text, title })
    const { feed } = await publishMood({ feed_type, mood, text, title })
    if (feed) moodPublished.send({ feed })
    track('network_friend_pub_mood_success', { type: 'mood' })
    close()
  })

  // The title needs no check of its own, since the form lets it be edited only after a mood is
  // chosen.
  function leave() {
    if (!text && !mood) return close()
    track(dialogShown)
    const exit = () => {
      close()
      track(dialogShown, { action: 'exit' })
    }
    dialog?.show?.('', '退出将会丢失已经添加的内容', [
      { text: '退出编辑', onPress: exit },
      { text: '我手滑了', onPress: () => track(dialogShown, { action: 'stay' }) },
    ])
  }

  return {
    draft,
    // Merges into the latest draft, not the one of this render, so two changes in a row do not
    // undo each other.
    change: (change: Partial<MoodDraft>) => setDraft(before => ({ ...before, ...change })),
    canPublish: Boolean(mood) && !isSending,
    publish: send,
    leave,
  }
}
