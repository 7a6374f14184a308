import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id, text } from '@/core/record/values'
import type { Project } from '@/page/person/data/useFetchProjects'
import type { Certificate } from '@/page/person/data/useFetchQualificationCertificates'

/** A new one is told without its id, and web pages may tell nothing of it: lists ask again. */
export const projectSaved = broadcastOf<Project>({
  action: 'profile_project_save_success',
  data: record({ project_name: text }),
})

export const projectDeleted = broadcastOf({
  action: 'profile_project_delete_success',
  data: record({ project_id: id }, 'project_id'),
})

export const certificateSaved = broadcastOf<Certificate>({
  action: 'profile_certificate_save_success',
  data: record({ title: text }),
})

export const certificateDeleted = broadcastOf({
  action: 'profile_certificate_delete_success',
  data: record({ certificate_id: id }, 'certificate_id'),
})

/** The name that a certificate is to have. */
export const certificateNamed = broadcastOf({
  action: 'profile_certificate_type_update',
  data: record({ level2Name: text }, 'level2Name'),
})
