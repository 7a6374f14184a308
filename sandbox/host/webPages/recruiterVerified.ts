/*
 * Its one button asks the server and closes the page after an ok reply.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'contact/auth_face_step1': [{ text: '完成招聘者认证', ask: () => 'contact/auth_face_step1/done' }],
}

export default pages
