import type { World } from '../../world/createWorld'
import { worldPart } from '../../world/worldPart'
import { ApiError } from '../reply'

/** Values that the server has asked about: whoever sends one again means it. */
const askedAbout = worldPart(() => new Set<string>())

/**
 * Words that the demo API minds: 可疑 is asked about once, and not where the app has done so; 违规 is refused, 敏感 refused
 * as such.
 */
export function judgeWords(world: World, fields: Record<string, unknown>, passed: unknown = []) {
  for (const [field_type, value] of Object.entries(fields)) {
    if (typeof value !== 'string') continue
    if (value.includes('敏感')) throw new ApiError(30033, '内容包含敏感信息，请修改后再保存')
    if (value.includes('违规')) {
      throw new ApiError(30031, `“${value}”不符合填写规范，请修改`, 200, { level: 2, field_type })
    }
    if (value.includes('可疑') && !askedAbout(world).has(value) && ![passed].flat().includes(field_type)) {
      askedAbout(world).add(value)
      throw new ApiError(30032, `“${value}”看起来不太对，确认保存吗？`, 200, { level: 1, field_type })
    }
  }
}
