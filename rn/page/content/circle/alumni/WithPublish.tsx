/*
 * Collects the posts the member publishes while the page is open and offers the selected school's
 * share of them through a context. Publish events go into one AlumniPosts, which lives as long as
 * the component; its observable list makes this component render again, and the context value
 * changes with it. Lists that need to hear of a finished post subscribe through the same context.
 */
import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, useEffect, useMemo, useState } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { AlumniPosts } from '@/page/content/circle/alumni/AlumniPosts'
import { talkTab, useSelectSchool, useSelectTabFun } from '@/page/content/circle/alumni/alumniState'
import { addFeedPublishListener } from '@/page/content/publish/publishListeners'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'

interface AlumniPublish extends Pick<AlumniPosts, 'addPublishListener' | 'removePublishListener'> {
  /** The selected school's circle. */
  webcid: string
  /** The member's posts that are on their way there, the newest first. */
  data: readonly PublishTask[]
}

export const AlumniPublishContext = createContext<AlumniPublish>({
  ...{ webcid: '', data: [], addPublishListener() {}, removePublishListener() {} },
})

const config = { postPubTarget: publishTargets.AlumniCirclePublishTarget }

/** Lets the lists of the page know what the member writes meanwhile. */
export const WithPublish = observer(function WithPublish({ children }: { children: ReactNode }) {
  const { webcid = '' } = useSelectSchool() ?? {}
  const [posts] = useState(() => new AlumniPosts())
  const showTalk = useSelectTabFun(talkTab)

  // Sees the school selected at the moment of the event, though the listener below is registered
  // once.
  const add = useEffectEvent((post?: PublishTask) => {
    // The add comes last because it stores the post. Its false for a repeated event keeps the tab
    // from switching a second time.
    if (!post || !webcid || !posts.add(webcid, post)) return
    showTalk()
    posts.tell('add', webcid, post)
  })
  useEffect(() => {
    // An event brings a list, of which the first post counts; an empty one is ignored.
    const change = ([post]: readonly PublishTask[]) => post && posts.change(post)
    const listener = addFeedPublishListener({
      config,
      onTaskAdd: ([post]) => add(post),
      onTaskDelete: ([post]) => post && posts.end('delete', post),
      onTaskSuccess: ([post]) => post && posts.end('success', post),
      onTaskProgressChange: change,
      onTaskFail: change,
    })
    return listener.remove
  }, [posts])

  // Read during render so that the observer follows it. A school without posts gets the same empty
  // array each time, which keeps the memo below steady.
  const data = posts.of(webcid)
  const value = useMemo(() => {
    const { addPublishListener, removePublishListener } = posts
    return { webcid, data, addPublishListener, removePublishListener }
  }, [webcid, data, posts])
  return <AlumniPublishContext value={value}>{children}</AlumniPublishContext>
})
