/*
 * Stores a project or a certificate on the server, then broadcasts it and closes the editor. Both
 * exports check their arguments and hand over to one shared routine, which takes its path, field
 * list and broadcast from a Kind. A failed request is told to the member and answered with false.
 */
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { kel_post } from '@/core/request/kel_get'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { Project } from '@/page/person/data/useFetchProjects'
import type { Certificate } from '@/page/person/data/useFetchQualificationCertificates'
import { certificateSaved, projectSaved } from '@/page/profile/edit/achievement/achievementEvents'

interface Save<Entry> {
  event_name?: string
  infos?: Entry | null
  isTop?: unknown
}

interface Kind<Entry> {
  name: 'project' | 'certificate'
  fields: readonly (keyof Entry)[]
  tell: (entry: Entry) => void
}

const projects: Kind<Project> = {
  name: 'project',
  fields: ['project_name', 'project_role', 'description', 'start_date', 'end_date'],
  tell: projectSaved.send,
}
const certificates: Kind<Certificate> = {
  name: 'certificate',
  fields: ['title', 'sub_title', 'certificate_number', 'sign_date'],
  tell: certificateSaved.send,
}

interface Editor {
  react_id: string
  req?: Partial<RouteRecord>
}

/** Answers whether it was stored; its editor is then on its way out. */
async function saveAchievement<Entry extends { id?: number | string; share_to_friend?: number }>(
  { name, fields, tell }: Kind<Entry>,
  infos: Entry,
  { react_id, req }: Editor,
  { event_name, isTop }: Save<Entry>,
) {
  const { id, share_to_friend = 0 } = infos
  const track = (ping_type: string) =>
    contact_detail_new_ping({ event_name, ping_type, id, isTop, req, support_share: 1, share_to_friend })
  track('save_click')
  // Only the listed fields are copied, so other properties of the entry are not sent by way of
  // values.
  const values = Object.fromEntries(fields.map(field => [field, infos[field]]))
  // A project with id 7 goes to 'user/achievements/update_user_project', one without an id to
  // 'user/achievements/add_user_project'.
  const path = `user/achievements/${id ? 'update' : 'add'}_user_${name}`
  try {
    await kel_post(path, { ...values, idx: id || null, share_to_friend }, undefined, { outlivesPage: true })
  } catch (error) {
    toast_error_handler(error)
    // Returning before the broadcast leaves the editor open and the lists untouched.
    return false
  }
  track('save_success')
  // The broadcast carries the entry as edited, not the server's reply, so a new one still has no
  // id here.
  tell(infos)
  goBack(react_id, 0, '保存成功')
  return true
}

export function saveProject({ react_id, req, ...save }: Save<Project> & Editor) {
  if (!save.event_name) return
  if (!save.infos) return toast('参数错误')
  return saveAchievement(projects, save.infos, { react_id, req }, save)
}

export function saveCertificate({ context, ...save }: Save<Certificate> & { context?: Editor }) {
  if (!save.event_name) return
  if (!save.infos || !context) return toast('参数错误')
  return saveAchievement(certificates, save.infos, context, save)
}
