import { scriptEventOf } from '@/core/events/scriptEventOf'

/** The page of a circle wants the open column of its panel loaded anew. */
export const columnResetAsked = scriptEventOf<{ circle_type?: number | string; circle_id?: number | string }>(
  'header-tab-view-reset',
)
