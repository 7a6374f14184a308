export type AiGuidePlacement = 'top' | 'flow'

/** Between the comments, guides stand after so many. */
export const FLOW_GUIDE_INSERT_AFTER_COMMENT_COUNT = 6

export const getAiGuidePosition = (placement?: string | null) => (placement === 'flow' ? 1 : 0)

/** Marks a comment that was written from a guide at this position. */
export const getAiGuidePublishParams = (position?: number | null) =>
  position === null ? { is_ai_guide: 0 } : { is_ai_guide: 1, ai_guide_position: position }
