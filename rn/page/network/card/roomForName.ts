import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** Face, button and margins of the card. */
const taken = 56 + 32 + 76 + 8 + 8

/** How wide a name may be for the words after it to stand beside it. */
export const roomForName = (width: number, activeText: string, { mem_st }: ContactCardData) =>
  width - taken - (activeText.length === 2 ? 48 : 70) - (mem_st === 1 ? 26 : 0)
