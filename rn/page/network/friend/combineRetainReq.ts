import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id, text } from '@/core/record/values'
import { getHighValueGuide, type HighValueGuide, highValueGuideFields } from '@/page/member/getHighValueGuide'

/** Tells the page that asked for it which membership is offered there. */
export const retainInfoTold = broadcastOf({
  action: 'addfr_retain_info',
  data: record({ react_id: id, scene: text, ...highValueGuideFields }),
})

type Guide = HighValueGuide & { desc?: string }

const notAsked: Guide = { desc: 'no need combineRetainReq~' }

async function askForGuide(scene: string, react_id: string): Promise<Guide> {
  const reply = await getHighValueGuide({ scene })
  retainInfoTold.send({ react_id, ...reply })
  return reply
}

/**
 * Waits for what the member does, and beside it, when `isNeeded`, asks whether a membership is offered in that scene. An
 * offer that could not be asked for is none: what was done is done.
 */
export const combineRetainReq = <Answer = void>(
  scene = '',
  isNeeded = false,
  react_id = '',
  operation: Promise<Answer> = Promise.resolve() as Promise<Answer>,
) => Promise.all([operation, isNeeded && scene ? askForGuide(scene, react_id).catch((): Guide => ({})) : notAsked])
