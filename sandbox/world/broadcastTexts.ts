import { worldPart } from './worldPart'

/** What members say on their cards. */
export const broadcastTexts = worldPart(
  () => new Map([[1001, '在做一款给小团队用的排期工具，想找十位愿意试用的项目负责人。']]),
)
