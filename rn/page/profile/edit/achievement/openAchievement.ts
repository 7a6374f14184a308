/*
 * Opens the project or the certificate editor as a page. The entry travels apart from uid and
 * from, in the last argument, where it is undefined if the caller gives none.
 */
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import type { Project } from '@/page/person/data/useFetchProjects'
import type { Certificate } from '@/page/person/data/useFetchQualificationCertificates'

interface Opened {
  uid?: number | string
  from?: string
}

/** Opens the editor of a project; without one, for a new project. */
export const openEditProjectAchieve = ({ project, ...opened }: Opened & { project?: Project }) =>
  openRNPage(currentPage, 'EditProject', opened, { project })

export const openEditCertificate = ({ certificate, ...opened }: Opened & { certificate?: Certificate }) =>
  openRNPage(currentPage, 'EditCertificate', opened, { certificate })
