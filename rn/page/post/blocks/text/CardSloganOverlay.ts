import { CardSloganIcon } from '@/components/tag/CardSloganIcon'

/** The server's picture in a card's upper right corner, beside the control that may stand there. */
export const CardSloganOverlay = CardSloganIcon
