/*
 * Listens for deleted and changed works. A deletion fetches the list again; a change is written
 * into the cached list if the work is there, and otherwise fetches too.
 */
import { useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { type Atlas, useFetchAtlasList } from '@/page/person/data/useFetchAtlasList'
import { atlasChanged, atlasDeleted } from '@/page/profile/achievement/achievementBroadcasts'
import { replaceWork } from '@/page/profile/achievement/replaceWork'

/** Keeps the works on a profile in step with the page that edits them. */
export function useAtlasListSync() {
  const { data, mutate } = useFetchAtlasList()
  // Ids of works whose refetch is still running. State keeps the one Set across renders.
  const [awaited] = useState(() => new Set<Atlas['uuid'] | undefined>())
  useBroadcast(atlasDeleted, () => void mutate())
  useBroadcast(atlasChanged, async work => {
    const replace = (works: Atlas[] = []) => replaceWork(works, work)
    const { atlas_list = [] } = data ?? {}
    // `replaceWork` returns the very same array when no id matches, so identity tells a known work
    // from a new one.
    if (replace(atlas_list) !== atlas_list)
      return void mutate(now => ({ ...now, atlas_list: replace(now?.atlas_list) }), false)
    // News may come twice.
    if (!awaited.has(work.uuid)) contact_detail_new_ping({ event_name: 'profile_atlas_add_success' })
    awaited.add(work.uuid)
    await mutate()
    awaited.delete(work.uuid)
  })
}
