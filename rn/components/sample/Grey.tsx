import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

/** A text beside a sample, which can be read in both themes. */
export const { Grey } = makeParts(tokens => ({ Grey: text({ color: tokens['common-secondary'] }) }))
