/*
 * Builds the three parts of a satisfaction choice: a rounded row that takes the tap, and the small
 * picture and word that stand centred in it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'

export const feedbackParts = makeParts(tokens => ({
  Choice: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 86,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 24,
    backgroundColor: tokens['bg-card'],
  }),
  Face: image({ width: 14, height: 14 }),
  Word: text({ fontSize: 13, color: tokens['common-primary'] }),
}))
