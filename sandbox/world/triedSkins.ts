import { worldPart } from './worldPart'

/** By member, the look that he tries on for the head of his page. */
export const triedSkins = worldPart(() => new Map([[1003, 'member_gold']]))
