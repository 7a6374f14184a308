import { useBroadcast } from '@/core/events/useBroadcast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { atlasChanged, atlasDeleted } from '@/page/profile/achievement/achievementBroadcasts'
import { replaceWork } from '@/page/profile/achievement/replaceWork'
import { useFetchAtlasListInfinite } from '@/page/profile/data/useFetchAtlasList'

/** The same for the page of all works, which closes with the last one. */
export function useAtlasListPageSync() {
  const { react_id } = usePageContext()
  const { data: pages = [], mutate } = useFetchAtlasListInfinite()
  useBroadcast(atlasDeleted, ({ uuid }) => {
    const rest = pages.map(works => works.filter(work => !isSameId(work.uuid, uuid)))
    const hasWorks = (all: typeof pages) => all.some(works => works.length > 0)
    // Before its first page has come, the list knows of none either.
    if (!hasWorks(pages)) return void mutate()
    mutate(rest, false)
    if (!hasWorks(rest)) goBack(react_id, 500, '没有作品了')
  })
  useBroadcast(atlasChanged, work => {
    const next = pages.map(works => replaceWork(works, work))
    if (next.some((works, place) => works !== pages[place])) mutate(next, false)
    else mutate()
  })
}
