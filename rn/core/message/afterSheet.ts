import { isIOS } from '@/core/device/isIOS'

/** Runs what was chosen on a sheet. An iPhone opens nothing while the sheet is still on its way out. */
export function afterSheet(run: () => void) {
  if (isIOS()) setTimeout(run, 500)
  else run()
}
