/*
 * Shows a circle's name on one line and its description on at most two, and gives null when both
 * are empty so that not even the padding is left.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Words, Name, Desc } = makeParts(tokens => ({
  Words: view({ gap: 4, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 16 }),
  Name: text({ fontSize: 20, fontWeight: '600', color: tokens['common-primary'] }),
  Desc: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * Either may be missing: `GeneralCirclePage` passes `desc` alone, since its title bar has the
 * name.
 */
interface Props {
  name?: string
  desc?: string
}

/** What the circle is. It scrolls away above the columns. */
export const CircleWords = ({ name, desc }: Props) =>
  name || desc ? (
    <Words>
      {name ? <Name numberOfLines={1}>{name}</Name> : null}
      {desc ? <Desc numberOfLines={2}>{desc}</Desc> : null}
    </Words>
  ) : null
