import { Hono } from 'hono'
import { worldPart } from '../../world/worldPart'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** What is being written, by the experience that it is for, and how often it was asked for. */
const drafts = worldPart(() => new Map<string, { text: string; asked: number }>())

const endings = ['过程有记录，结果有数据。', '每一步都能说清楚为什么这样做。']

/** The server as a writer: it takes a moment, and with 写不完 in the text it never ends. */
export const descriptions = new Hono<ApiEnv>().basePath('/open/evaluation')

for (const kind of ['work', 'education']) {
  descriptions.post(`/ai_${kind}_description_generate`, c => {
    const { text = '', force } = c.var.params
    if (/敏感|违规/.test(text)) throw new ApiError(30033, '内容包含敏感信息，暂时不能润色')
    const { id, draft_id } = JSON.parse(c.var.params[`${kind}_exp`] ?? '{}') as { id?: number; draft_id?: string }
    drafts(c.var.world).set(`${id}/${draft_id}`, { text: `${text.trim()}\n${endings[Number(force)]}`, asked: 0 })
    return ok(c, { data: { status: 'pending' } })
  })

  descriptions.get(`/ai_${kind}_description_status`, c => {
    const { exp_id, draft_id } = c.var.params
    const draft = drafts(c.var.world).get(`${exp_id}/${draft_id}`)
    if (!draft) return ok(c, { data: { status: 'failed' } })
    draft.asked += 1
    const isWritten = draft.asked > 1 && !draft.text.includes('写不完')
    return ok(c, { data: isWritten ? { status: 'success', text: draft.text } : { status: 'pending' } })
  })
}
