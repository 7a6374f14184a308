import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { atlasFields } from '@/page/person/data/useFetchAtlasList'

// Works and courses are edited on web pages. Not all of them say which one.

export const atlasChanged = broadcastOf({ action: 'contact_atlas_change', packed: true, data: record(atlasFields) })

export const atlasDeleted = broadcastOf({ action: 'contact_atlas_delete', data: record({ uuid: id }) })

export const courseDeleted = broadcastOf({ action: 'profile_course_delete_success', data: record({ course_id: id }) })
