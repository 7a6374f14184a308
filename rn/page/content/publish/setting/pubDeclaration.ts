import { number } from '@/core/record/values'

// What the author declares about the making of a post, by the server's numbers.
export const PUB_DECLARATION_UNSELECTED_ID = 0
export const PUB_DECLARATION_FICTION_ID = 1
export const PUB_DECLARATION_AI_ID = 2
export const PUB_DECLARATION_REPOST_ID = 3
export const PUB_DECLARATION_MARKETING_ID = 4
export const PUB_DECLARATION_NONE_ID = 5
export const PUB_DECLARATION_OPINION_ID = 6

export const PUB_DECLARATION_OPTIONS = [
  { id: PUB_DECLARATION_FICTION_ID, label: '含虚构成分' },
  { id: PUB_DECLARATION_AI_ID, label: '含AI辅助创作' },
  { id: PUB_DECLARATION_REPOST_ID, label: '转载非原创' },
  { id: PUB_DECLARATION_MARKETING_ID, label: '含营销广告' },
  { id: PUB_DECLARATION_OPINION_ID, label: '个人观点，仅供参考' },
  { id: PUB_DECLARATION_NONE_ID, label: '无需创作声明' },
]

/** A video must be given one; any other post needs none until its author says otherwise. */
export function getInitialPubDeclaration(value: unknown, isVideoScene: boolean) {
  const declaration = number(value) ?? PUB_DECLARATION_UNSELECTED_ID
  return isVideoScene || declaration > 0 ? declaration : PUB_DECLARATION_NONE_ID
}

export const isPubDeclarationSelected = (value: unknown) => (number(value) ?? 0) > 0

const saysNothing = ['', '无需创作声明', '无需声明']

/** Whether readers should see it. */
export const shouldShowPubDeclaration = (declaration?: { desc?: string | null } | null) =>
  !saysNothing.includes((declaration?.desc ?? '').trim())
