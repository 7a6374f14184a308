import { goBack, leavingPages } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { finishCurrentStep } from '@/core/share/workflow'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'

const route = record({ scene: text })

interface Options {
  event_name?: string
  /** What is closed. */
  parentName?: string
  /** Goes into each record. */
  [field: string]: unknown
}

interface Close {
  /** It follows something that was done. */
  closeByDone?: boolean
  from?: string
  /** Leaves the guide instead of going on in it. */
  notFinishCurrentStep?: boolean
}

/** Closes a page that may be a step of a guide: there it ends the step, and the host goes on to the next. */
export function useGuideStepClose({ event_name = 'use_close_click', parentName, ...fields }: Options = {}) {
  const { react_id } = usePageContext()
  const { scene } = useRoute(route)

  // A second tap would end the next step too.
  return useTapOnce(({ closeByDone = false, from, notFinishCurrentStep = false }: Close = {}) => {
    if (scene === 'guide' && !notFinishCurrentStep) {
      leavingPages().add(react_id)
      finishCurrentStep(react_id)
      return
    }
    ping(event_name, { ...fields, closeByDone, from, parentName, ping_type: 'close' })
    goBack(react_id)
  })
}
