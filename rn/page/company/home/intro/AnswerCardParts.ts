import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** Questions with their answers, side by side or one below the other. */
export const AnswerCardParts = makeParts((tokens, isDark) => ({
  Wrap: view({ gap: 8 }),
  Title: view({ flexDirection: 'row', alignItems: 'center' }),
  TitleText: text({ flexShrink: 1, fontSize: 13, fontWeight: '500', lineHeight: 18, color: tokens['common-primary'] }),
  Card: touchable(
    {
      justifyContent: 'space-between',
      width: '100%',
      padding: 12,
      borderWidth: 0.5,
      borderColor: tokens['common-border'],
      borderRadius: 8,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : tokens['bg-card'],
    },
    { horizontal: { width: 232, height: 94 } },
  ),
  AnswerText: text(
    { fontSize: 12, lineHeight: 17, textAlign: 'right', color: tokens['common-blue'] },
    { horizontal: { textAlign: 'left' } },
  ),
}))
