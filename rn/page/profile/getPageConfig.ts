import { AppConfig } from '@/core/config/AppConfig'
import { readRoute } from '@/core/config/routeFields'
import { isMemberStudent } from '@/core/member/experiences'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, mapOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping_catch_error } from '@/core/tracking/ping'

const route = record({ hasSend: flag, tabs: text, scene: text })

const part = record({ type: text, isDone: flag, id })

/** A part of the profile that a member is asked for on a page of its own. */
export interface GuidedPart extends Shaped<typeof part> {
  type: string
  /** It was complete when the guide opened. */
  initDone?: boolean
}

const usual = ['work', 'education', 'resume', 'work_time']

/** The parts of the combined guide: first those that are complete, and of the others the resume when one is to be sent. */
export async function getPageConfig(context?: Pick<PageContextValue, 'req'>): Promise<GuidedPart[]> {
  if (!context) throw new Error('getPageConfig 缺少 context')
  const { req } = context
  const { hasSend, tabs, scene } = readRoute(req, route)
  const isStudent = isMemberStudent(await getMyInfoPromise('getPageConfig'))
  const types = (tabs ? tabs.split(',') : usual).filter(
    type => type !== 'job_status' && !(isStudent && type === 'work'),
  )

  const configs = await getConfigs(scene)
  const parts = types.map((type): GuidedPart => {
    const config = part(configs[type])
    if (!config) throw new Error(`getPageConfig 缺少 tab 配置: ${type}`)
    // It is known by the name under which it was asked for.
    return config.isDone ? { ...config, type, initDone: true } : { ...config, type }
  })
  const isFirst = ({ type }: GuidedPart) => hasSend && type === 'resume'
  const missing = parts.filter(({ isDone }) => !isDone)
  return [
    ...parts.filter(({ isDone }) => isDone),
    ...missing.filter(isFirst),
    ...missing.filter(config => !isFirst(config)),
  ]
}

async function getConfigs(scene?: string) {
  try {
    const answer = await kel_get('sdk/profile/get_combined_guide_info', null, AppConfig.node)
    return readAs(record({ data: mapOf(asItCame<unknown>()) }))(answer).data ?? {}
  } catch (e) {
    ping_catch_error({ e, error_from: 'getPageConfig', scene })
    throw e
  }
}
