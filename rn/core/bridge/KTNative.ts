import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import type { StorageMethods } from '@/core/host/methods/StorageMethods'
import { dismiss_progress_dialog, show_progress_dialog } from '@/core/message/progress'
import { showActionSheet } from '@/core/message/showActionSheet'
import { showDialog } from '@/core/message/showDialog'
import { toast, toastThrottle } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { openRNPage, openSchema, openSchemaThrottle, openWebPage } from '@/core/navigation/openSchema'

/** The records of this folder gather functions for screens that know them by these names. New code imports each alone. */
export const KTNative = {
  toast,
  toastThrottle,
  showDialog,
  showProgress: show_progress_dialog,
  closeProgress: dismiss_progress_dialog,
  showActionSheetWithOptions: showActionSheet,
  openSchema,
  openSchemaThrottle,
  goBack,
  openRNPage,
  openWebPage,
  getMyInfo: (...args: Parameters<StorageMethods['getMyInfo']>) => KeltoNative.getMyInfo?.(...args),
  KeltoNative,
  KeltoNativeFeed,
}
