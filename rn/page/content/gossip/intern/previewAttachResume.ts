import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import type { AttachResume } from '@/page/record/gossip/Gossip'

const pdf = 'application/pdf'
const extensions = ['doc', 'docx', 'pdf', 'png', 'jpg', 'jpeg']
const mimeTypes = [
  pdf,
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'image/png',
  'image/jpeg',
  'image/jpg',
]

/** In small letters; empty for a name without one. */
export const extensionOf = (name = '') => /\.([^.]+)$/.exec(name)?.[1]?.toLowerCase() ?? ''

/** The reader would open a file of the phone too, or run a script. */
const webAddress = (address = '') => (/^https?:\/\//i.test(address) ? address : undefined)

/** Shows a resume in the host's reader, or says why it cannot be shown. */
export function previewAttachResume(resume: AttachResume) {
  const { file_name = '', mime_type = '', file_id = '', file_size = 0 } = resume
  const [file_url, file_pdf_url] = [webAddress(resume.file_url), webAddress(resume.file_pdf_url)]
  const extension = extensionOf(file_name)
  const isPdf = mime_type === pdf || extension === 'pdf'
  const doc_url = (isPdf && file_pdf_url) || file_url
  if (!mimeTypes.includes(mime_type) && !extensions.includes(extension))
    return toast('简历格式仅支持doc、docx、pdf、png、jpg')

  if (KeltoNative.open_native_doc_reader && file_size > 0 && doc_url) {
    const document = { file_id: String(file_id), doc_url, doc_name: file_name, total_size: Number(file_size) }
    const rendered = !isPdf && file_pdf_url ? { pdf_preview_url: file_pdf_url } : {}
    return KeltoNative.open_native_doc_reader(toJson({ ...document, ...rendered }))
  }
  if (isPdf && doc_url) return openNodePage('jobs/pdf/viewer', { file: doc_url, title: file_name }, { flag: false })
  toast('该简历暂不支持预览')
}

/** Under an anonymous post the file has the name of its author there: its own may say who that is. */
export function getAttachResumeDisplayName(author = '', fileName = '') {
  const extension = extensionOf(fileName)
  return `${author || '匿名同学'}的简历${extension && `.${extension}`}`
}
