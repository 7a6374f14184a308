import { useBroadcast } from '@/core/events/useBroadcast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { atlasChanged, atlasDeleted } from '@/page/profile/achievement/achievementBroadcasts'
import { replaceWork } from '@/page/profile/achievement/replaceWork'
import { type Atlas, useFetchAtlasListInfinite } from '@/page/profile/data/useFetchAtlasList'

const hasWorks = (pages: readonly Atlas[][] = []) => pages.some(works => works.length > 0)

/** The same for the page of all works, which closes with the last one. */
export function useAtlasListPageSync() {
  const { react_id } = usePageContext()
  const { data: pages = [], mutate } = useFetchAtlasListInfinite()
  useBroadcast(atlasDeleted, async ({ uuid }) => {
    // Before its first page has come, the list knows of none either.
    if (!hasWorks(pages)) return void mutate()
    const without = (works: Atlas[]) => works.filter(work => !isSameId(work.uuid, uuid))
    // News may come twice, and the second finds nothing left.
    let hadWorks = false
    const rest = await mutate(now => {
      hadWorks = hasWorks(now)
      return now?.map(without)
    }, false)
    if (hadWorks && !hasWorks(rest)) goBack(react_id, 500, '没有作品了')
  })
  useBroadcast(atlasChanged, work => {
    const replace = (works: Atlas[]) => replaceWork(works, work)
    if (pages.some(works => replace(works) !== works)) mutate(now => now?.map(replace), false)
    else mutate()
  })
}
