import { KeltoNative } from '@/core/host/KeltoNative'

export const show_progress_dialog = (text = '请稍后') => KeltoNative.show_progress_dialog?.(text)
export const dismiss_progress_dialog = () => KeltoNative.dismiss_progress_dialog?.()

/** Shows the progress view until the promise settles, and passes its outcome on. */
export async function loading<Result = void>(text = '', promise?: Promise<Result>) {
  show_progress_dialog(text)
  try {
    return (await promise) as Result
  } finally {
    dismiss_progress_dialog()
  }
}

/**
 * The same in the place of any progress view that is open. With a delay in milliseconds, a promise that settles before
 * shows none.
 */
export async function showProgressUntil<Result>(text: string, promise: Promise<Result>, delay = 0) {
  const show = () => {
    dismiss_progress_dialog()
    show_progress_dialog(text)
  }
  let timer: ReturnType<typeof setTimeout> | undefined
  if (delay > 0) timer = setTimeout(show, delay)
  else show()
  try {
    return await promise
  } finally {
    clearTimeout(timer)
    dismiss_progress_dialog()
  }
}

/** For a tap that asks the server before anything happens: on a good network the member sees no progress view. */
export const showProgressWhenSlow = <Result>(promise: Promise<Result>) => showProgressUntil('请稍后', promise, 300)

export const showProgressWithDefaultTips = <Result>(promise: Promise<Result>, text = '请求中...') =>
  showProgressUntil(text, promise)
