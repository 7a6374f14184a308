/*
 * Shows an applicant's résumé file, or asks the server to mail a copy of it. Showing starts with a
 * check of the format, then tries the host's own reader, a viewer page for PDFs, the bare web
 * address and at last a toast, in that order. Mailing runs its callback only after the server has
 * answered "ok"; a refusal or a failed request ends in a toast.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openWebPage } from '@/core/navigation/openSchema'
import { appendParams, isWebAddress } from '@/core/util/urls'
import type { Attachment, ResumeFile } from '@/page/recruit/resume/fetchResumeData'
import { getSuffix } from '@/page/recruit/talent/applicantTabs'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const formats = ['doc', 'docx', 'pdf', 'png', 'jpg', 'jpeg', 'msword']
/**
 * The type of docx files. It is compared as a whole, since its long ending is not among `formats`.
 */
const longTypes = ['application/vnd.openxmlformats-officedocument.wordprocessingml.document']

/**
 * The second `getSuffix` leaves out the name, so a file with an odd name still passes if its type
 * alone gives a known suffix.
 */
const isSupported = ({ f_mime_type = '', f_name }: ResumeFile) =>
  longTypes.includes(f_mime_type) || [getSuffix(f_mime_type, f_name), getSuffix(f_mime_type)].some(isFormat)
const isFormat = (suffix: string) => formats.includes(suffix)

/** Shows a résumé's file in the host's reader or on a web page. `onOpened` follows also where neither can show it. */
export function preview(
  uid: TalentItem['uid'],
  { attach_url = '', attach_filename = '' }: Attachment = {},
  file: ResumeFile = {},
  onOpened?: () => void,
) {
  // An unsupported format returns here, so `onOpened` is not called for it.
  if (!isSupported({ ...file, f_name: file.f_name || attach_filename }))
    return toast('简历格式仅支持doc、docx、pdf、png、jpg')
  const { f_id = '', f_url = '', f_name = '', f_size = 0 } = file
  // The reader would open a file of the phone too.
  const doc_url = [attach_url, f_url].find(isWebAddress)
  // An empty file skips the reader even with a good address: a PDF with `f_size` 0 goes on to the
  // viewer page.
  if (KeltoNative.open_native_doc_reader && f_size > 0 && doc_url) {
    const doc_name = attach_filename || f_name
    const document = { file_id: String(f_id), doc_url, uid2: String(uid), doc_name, total_size: f_size }
    KeltoNative.open_native_doc_reader(toJson(document))
  } else if (isWebAddress(attach_url)) {
    if (getSuffix(file.f_mime_type, attach_filename || f_name) === 'pdf') {
      const viewer = appendParams(`${AppConfig.node}jobs/pdf/viewer`, { file: attach_url, title: attach_filename })
      KeltoNative.open_web?.(viewer, '', 'fetch', null)
    } else openWebPage(attach_url)
  } else toast('该用户简历暂不支持预览，请下载查看')
  onOpened?.()
}

interface Copy {
  uid2: TalentItem['uid']
  ejid?: string
  /** Where the server sends it: the address on file. */
  email?: string
}

/** Has the server send the recruiter a copy of somebody's résumé. */
export async function sendToEmail({ uid2, ejid, email }: Copy, onSent: () => void) {
  // The address is only checked for being there; the request does not carry it.
  if (!email) return toast('请填写邮箱地址')
  try {
    const params = { uid2, ejid, fr: 'delivery_app' }
    const { result } = await workbenchGet('sdk/jobs/send_to_email', params, { outlivesPage: true })
    // Caught just below, so a refusal takes the same path as a failed request.
    if (result !== 'ok') throw '发送失败，请稍后重试'
    onSent()
  } catch (error) {
    toast_error_handler(error, '发送失败，请稍后重试')
  }
}
