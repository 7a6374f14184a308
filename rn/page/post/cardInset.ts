/** How far the content of a card stands from its edges, in feeds of all kinds. */
export const cardInset = 12
