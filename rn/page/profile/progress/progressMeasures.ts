/** Of the block that tells what a profile lacks. */
export const TaskCardGap = 8
export const TaskCardHorizontalMargin = 12
export const TaskCardBorderRadius = 8
export const TaskCardHeight = 68
export const MultiTaskCardWidth = 284
export const MultiTaskCardStride = MultiTaskCardWidth + TaskCardGap

export const TaskCardTitleWidth = 82
export const TaskCardTitleRight = 6
/** Room for "100%". */
export const TitleBlueTextWidth = 46
export const TitleBlueTextRight = 8

/** What the title and the number leave of a card's width. */
export const barWidth =
  MultiTaskCardWidth - TaskCardTitleWidth - TaskCardTitleRight - TitleBlueTextWidth - TitleBlueTextRight - 8
