import { worldPart } from './worldPart'

/** What a member has seen, and when, or the text that was noted: "1001 accessPositionDetails". */
export const timeFlags = worldPart(() => new Map<string, string>())
