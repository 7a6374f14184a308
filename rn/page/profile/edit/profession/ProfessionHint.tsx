/*
 * Shows a line of text beside the icon of a building, in a size and colour that whoever opens the
 * page may set.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  text: string
  fontSize?: number
  color?: string
}

const { Bar, Picture, Words } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: tokens['bg-card'],
  }),
  Picture: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 4,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: textPart({ flex: 1, fontSize: 14, color: tokens['common-primary'] }),
}))

/** What whoever opened the page has to say about the choice. */
export function ProfessionHint({ text, fontSize, color }: Props) {
  const { tokens, isDark } = useTheme()
  // Its colour was chosen for white ground.
  const look = { ...(fontSize && { fontSize }), ...(color && !isDark && { color }) }
  // By now look holds only what was really given: a missing size, or 0, spreads to nothing and
  // leaves the 14 of Words in place, and a missing colour, or one given in the dark, leaves that
  // of the theme.
  return (
    <Bar>
      <Picture>
        <IconPicture kind="building" size={18} color={tokens['common-blue']} />
      </Picture>
      <Words style={look}>{text}</Words>
    </Bar>
  )
}
