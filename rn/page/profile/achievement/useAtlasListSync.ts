import { useBroadcast } from '@/core/events/useBroadcast'
import { atlasChanged, atlasDeleted } from '@/page/profile/achievement/achievementBroadcasts'
import { replaceWork } from '@/page/profile/achievement/replaceWork'
import { contact_detail_new_ping } from '@/page/profile/contact_detail_new_ping'
import { useFetchAtlasList } from '@/page/profile/data/useFetchAtlasList'

/** Keeps the works on a profile in step with the page that edits them. */
export function useAtlasListSync() {
  const { data, mutate } = useFetchAtlasList()
  useBroadcast(atlasDeleted, () => void mutate())
  useBroadcast(atlasChanged, work => {
    const { atlas_list = [] } = data ?? {}
    const next = replaceWork(atlas_list, work)
    if (next !== atlas_list) return void mutate({ ...data, atlas_list: next }, false)
    contact_detail_new_ping({ event_name: 'profile_atlas_add_success' })
    mutate()
  })
}
