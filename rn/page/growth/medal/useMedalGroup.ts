import { useCallback, useEffect, useRef, useState } from 'react'
import { useRecord } from '@/core/list/useRecord'
import type { MedalItem } from '@/core/member/medalItem'
import { MedalItemAnime } from '@/page/growth/medal/MedalItemAnime'
import { MedalStatusBroadcast } from '@/page/growth/medal/MedalStatusBroadcast'
import { getAllMedalsApi, type MedalWall } from '@/page/growth/medal/medalApi'
import { isToLightUp } from '@/page/growth/medal/medals'

/** After new medals are there, in milliseconds. */
const untilLightUp = 1000

/** The member's medals, asked for anew whenever one changes, and the new ones among them that are to light up. */
export function useMedalGroup() {
  const latest = useRef<MedalWall>(undefined)
  const wall = useRecord({
    // Who has seen the wall keeps it, also when it cannot be asked for again.
    fetcher: async () => {
      latest.current = await getAllMedalsApi().catch(error => {
        if (latest.current) return latest.current
        throw error
      })
      return latest.current
    },
  })
  const { data, retry } = wall
  useEffect(() => {
    const changes = MedalStatusBroadcast.addStatusChangeListener(retry)
    return changes.remove
  }, [retry])

  // By medal, for as long as the wall is open: none lights up twice, however often the medals are loaded.
  const [animes] = useState(() => new Map<string, MedalItemAnime>())
  const animeOf = useCallback(
    (medal: MedalItem) => {
      if (!isToLightUp(medal)) return undefined
      const key = String(medal.medal_id)
      const anime = animes.get(key) ?? new MedalItemAnime()
      animes.set(key, anime)
      return anime
    },
    [animes],
  )
  const startFadeInIfFirstGet = useCallback(() => {
    for (const anime of animes.values()) anime.startAnimeIfValid()
  }, [animes])

  useEffect(() => {
    if (!data) return
    const timer = setTimeout(startFadeInIfFirstGet, untilLightUp)
    return () => clearTimeout(timer)
  }, [data, startFadeInIfFirstGet])
  useEffect(
    () => () => {
      for (const anime of animes.values()) anime.dispose()
    },
    [animes],
  )
  return { wall, animeOf, startFadeInIfFirstGet }
}
