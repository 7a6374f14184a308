import { useBroadcast } from '@/core/events/useBroadcast'
import { isSameId } from '@/core/util/isSameId'
import { type Project, useFetchProjects } from '@/page/person/data/useFetchProjects'
import { projectDeleted, projectSaved } from '@/page/profile/edit/achievement/achievementEvents'
import { useCloseWithoutEntries } from '@/page/profile/edit/achievement/useCloseWithoutEntries'

/** Keeps the projects of a page in step with what is saved and deleted elsewhere. */
export function useProjectNews(isFrozen = false) {
  const { data: projects = [], mutate } = useFetchProjects()
  useBroadcast(projectSaved, () => void (isFrozen || mutate()))
  useBroadcast(projectDeleted, ({ project_id }) => {
    if (isFrozen) return
    const isLeft = ({ id }: Project) => !isSameId(id, project_id)
    if (projects.every(isLeft)) mutate()
    else mutate(now => now?.filter(isLeft), false)
  })
}

/** The same for a page that shows nothing else: it closes with the last one. */
export function useProjectListSync(isFrozen = false) {
  const { data: projects = [] } = useFetchProjects()
  const close = useCloseWithoutEntries('没有项目了')
  useBroadcast(projectDeleted, ({ project_id }) => close(projects, project_id))
  useProjectNews(isFrozen)
}
