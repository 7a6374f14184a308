import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { type Json, readJson, toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { type HostEvent, KeltoNativeEmitter } from '@/core/host/KeltoNativeEmitter'
import type { DialogButton } from '@/core/message/showDialog'
import { leavingPages } from '@/core/navigation/goBack'
import { isSameId } from '@/core/util/isSameId'

type Status = HostEvent<'Workflow_StatusChanged'>

/** How a step ended. */
const result = { cancelled: 0, done: 1, skipped: 2 }

/** Ends the listening of a page's last flow. */
const stops = new Map<string, () => void>()

/** Starts a chain of the host's screens. The callback hears each change of its state until it succeeds or fails. */
export function startWorkflow(react_id: string, steps: unknown, options: unknown, callback?: (event: Status) => void) {
  // The page's last flow may have ended without a word.
  stops.get(react_id)?.()
  if (callback) listen(react_id, callback)
  KeltoNative.startWorkflow?.(react_id, steps, options, Boolean(callback))
}

function listen(react_id: string, callback: (event: Status) => void) {
  const listeners = [
    KeltoNativeEmitter.addListener('Workflow_StatusChanged', event => {
      if (!isSameId(event.reactId, react_id)) return
      if (event.status === 'success' || event.status === 'exception') stop()
      callback(event)
    }),
    addLifeCycleListener({ react_id, onHostDestroy: stop }),
  ]
  function stop() {
    for (const listener of listeners) listener.remove()
    stops.delete(react_id)
  }
  stops.set(react_id, stop)
}

interface StepOptions {
  closeConfirm?: Json<{ title?: string; msg?: string; negative?: string; positive?: string }>
}

interface DialogHost {
  show: (title: string, message: string, buttons: DialogButton[]) => void
}

/** Leaves the flow, after a question when the step asks for one. */
export function cancelWorkflow(
  react_id: string,
  options?: StepOptions | null,
  dialog?: DialogHost | null,
  isDone?: unknown,
) {
  const leave = () => finish(react_id, {}, isDone ? result.done : result.cancelled)
  const question = readJson(options?.closeConfirm, undefined)
  if (!question || !dialog) return leave()

  const { title = '', msg = '', negative = '', positive = '' } = question
  dialog.show(title, msg, [{ text: negative, onPress: leave }, { text: positive }])
}

export const finishCurrentStep = (react_id: string, record: object = {}) => finish(react_id, record, result.done)
export const skipCurrentStep = (react_id: string) => finish(react_id, {}, result.skipped)

function finish(react_id: string, record: object, code: number) {
  leavingPages().add(react_id)
  if (KeltoNative.finishWithResult) KeltoNative.finishWithResult(react_id, toJson(record), code)
  // Older hosts know no results, but the page must be left.
  else KeltoNative.close2({ react_id })
}
