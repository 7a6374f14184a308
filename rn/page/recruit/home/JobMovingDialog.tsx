/*
 * Shows a dialog with fixed words as soon as it is mounted and offers the way to
 * IntelligentPositionPage. The confirm button, the mask and the close icon all run close, which
 * hides the dialog through its ref and then tells the parent; the confirm button goes on to open
 * the page.
 */
import { useEffect, useRef } from 'react'
import { Dialog, type DialogHandle } from '@/components/overlay/Dialog'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'

interface Props {
  onClose: () => void
}

const texts = {
  title: ['智能同步职位'],
  subTitle: [
    '系统发现你所在公司有一些新发布的职',
    '位，如果你还在招聘，可以一键发布哟，',
    '可批量发布多个职位，快去同步吧！',
    '仅需2步：选择职位->点击同步！过程只',
    '需要5s',
  ],
  confirmText: '去发布',
  confirmStyle: 'button_xl_block_black_round',
  modalBottom: -7,
} as const

/** Leads to positions of the company that were found elsewhere. It is open as long as it is drawn. */
export function JobMovingDialog({ onClose }: Props) {
  const page = usePageContext()
  const dialog = useRef<DialogHandle>(null)
  // Opening has to wait for the effect, because dialog.current is set only after the first draw.
  // The empty list keeps it to one opening and one record per mount.
  useEffect(() => {
    ping('jobs_job_moving_dialog', { action: 'show' })
    dialog.current?.show()
  }, [])
  const close = () => {
    dialog.current?.hide()
    onClose()
  }
  const publish = () => {
    close()
    openSchemaThrottle(page, screenRoute('IntelligentPositionPage', { fr: 'job_moving_dialog' }))
  }
  return (
    <Dialog
      ref={dialog}
      dialogData={{ ...texts, onConfirmClick: publish, onMaskClick: close, onCloseIconClick: close }}
    />
  )
}
