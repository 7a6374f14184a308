/*
 * Brings together the data, badges and host events of the member's tab and hands them to MineView.
 * The stored copy goes into useFetchMine, whose record feeds both the view and useBadges. The
 * badges live in state of their own, since taps change them between two answers. One refresh
 * function serves the view, the return to the page and the host's request, so each of them also
 * advances `turn`.
 */
import { useCallback, useEffect, useMemo, useState } from 'react'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { hostRefresh } from '@/core/events/hostRefresh'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showActionSheet } from '@/core/message/showActionSheet'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openSchema, openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { getCacheData } from '@/core/storage/hostStorage'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { applyBadges, type CountName, noBadges, readBadges } from '@/page/profile/me/badges'
import { type MineRecord, mineRecord } from '@/page/profile/me/MineRecord'
import { MineView } from '@/page/profile/me/MineView'
import { mineCacheKey, useFetchMine } from '@/page/profile/me/useFetchMine'

/** The number of the tab that the page stands in. */
const hostType = 5

/** The tab as the member last saw it. */
function useStoredMine(key: string) {
  // Undefined until the store has answered. The record passes through mineRecord before it is
  // used.
  const [stored, setStored] = useState<MineRecord>()
  useEffect(() => {
    getCacheData(key).then(record => setStored(mineRecord(record)))
  }, [key])
  return stored
}

/**
 * Takes just the three fields that make up the badges. The memo depends on them one by one, so a
 * new record with the same values there does not apply the news again over a badge the member has
 * cleared.
 */
function useBadges({ badge, new_visitor_count, resume_guide_badge }: MineRecord) {
  const [badges, setBadges] = useState(noBadges)
  const news = useMemo(
    () => readBadges({ badge, new_visitor_count, resume_guide_badge }),
    [badge, new_visitor_count, resume_guide_badge],
  )
  useEffect(() => setBadges(badges => applyBadges(badges, news)), [news])

  // Built once through the state initializer, so the memoized areas get the same setters on each
  // draw. They update from the previous badges and therefore never work on an outdated copy.
  const [setBadge] = useState(() => {
    const setterOf = (name: CountName) => (count: number) => setBadges(badges => ({ ...badges, [name]: count }))
    return { newVisitor: setterOf('newVisitor'), caFeed: setterOf('caFeed'), influence: setterOf('influence') }
  })
  return { badges, setBadge }
}

/** The host's tab of the member. */
export default function MinePage() {
  const { auth_info, react_id } = usePageContext()
  const stored = useStoredMine(mineCacheKey(auth_info))
  const [mine, load, status] = useFetchMine(auth_info, stored)
  const [turn, setTurn] = useState(0)
  // Keeps its identity until `load` changes; otherwise the effect below would drop and renew its
  // listeners on each draw.
  const refresh = useCallback(() => {
    setTurn(turn => turn + 1)
    return load()
  }, [load])
  const { badges, setBadge } = useBadges(mine)
  const { info = {}, profile_completion_data: guide } = mine

  useEffect(() => {
    const lifeCycle = addLifeCycleListener({ react_id, onHostResume: refresh })
    // A request for another tab or another page is ignored. For this one, the host is told of
    // completion only after the loading has been awaited.
    const stop = hostRefresh.asked.hear(async page => {
      if (page.hosttype !== hostType || !isSameId(page.react_id, react_id)) return
      await refresh()
      hostRefresh.complete('', hostType)
    })
    return () => {
      lifeCycle.remove()
      stop()
    }
  }, [react_id, refresh])

  const openOwnProfile = () =>
    open_contact_detail({ uid: info.id, trackable_token: info.trackable_token, from: 'meTab' })
  // Kept for the life of the page, so that a badge draws its own row alone.
  const [goAndListenDataChange] = useState(() => (url?: string) => openSchemaThrottle(react_id, url))

  return (
    <MineView
      mine={mine}
      badges={badges}
      setBadge={setBadge}
      turn={turn}
      status={status}
      onRefresh={refresh}
      onOpen={goAndListenDataChange}
      onAvatar={() => {
        ping('my_tab.my_tab_avatar.click')
        // A missing figure is not above 0 either, so it leads to the sheet as well.
        if (Number(info.figure) > 0) openOwnProfile()
        else {
          // The first entry passes 1 to the host and the second 2. Any other index does nothing.
          showActionSheet(react_id, ['拍照换头像', '从相册中选择新头像'], index => {
            if (index === 0 || index === 1) KeltoNative.upload_avatar?.(index === 0 ? 1 : 2)
          })
        }
      }}
      onProfile={openOwnProfile}
      onComplete={() => {
        // Without a guide_url the header offers the own page, and the tap leads there. Otherwise
        // guide_ping is opened first, then the guide itself.
        if (!guide?.guide_url) return openOwnProfile()
        openSchema(react_id, guide.guide_ping)
        openSchema(react_id, guide.guide_url)
      }}
    />
  )
}
