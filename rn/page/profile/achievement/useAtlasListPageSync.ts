import { useBroadcast } from '@/core/events/useBroadcast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { type Atlas, useFetchAtlasListInfinite } from '@/page/person/data/useFetchAtlasList'
import { atlasChanged, atlasDeleted } from '@/page/profile/achievement/achievementBroadcasts'
import { replaceWork } from '@/page/profile/achievement/replaceWork'

const hasWorks = (pages: readonly Atlas[][] = []) => pages.some(works => works.length > 0)

/** The same for the page of all works, which closes with the last one. */
export function useAtlasListPageSync() {
  const { react_id } = usePageContext()
  const { data: pages = [], size, setSize, mutate } = useFetchAtlasListInfinite()
  const change = async (apply: (works: Atlas[]) => Atlas[]) => {
    const changed = await mutate(now => now?.map(apply), false)
    // A next page that was on its way is void now.
    if (changed && changed.length < size) setSize(size)
    return changed
  }
  useBroadcast(atlasDeleted, async ({ uuid }) => {
    // Before its first page has come, the list knows of none either.
    if (!hasWorks(pages)) return void mutate()
    // News may come twice, and the second finds nothing left.
    let hadWorks = false
    const rest = await change(works => {
      hadWorks ||= works.length > 0
      return works.filter(work => !isSameId(work.uuid, uuid))
    })
    if (hadWorks && !hasWorks(rest)) goBack(react_id, 500, '没有作品了')
  })
  useBroadcast(atlasChanged, work => {
    const replace = (works: Atlas[]) => replaceWork(works, work)
    if (pages.some(works => replace(works) !== works)) change(replace)
    else mutate()
  })
}
