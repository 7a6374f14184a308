/*
 * Draws a picture and a text in one row, each only where the record has it. With neither there is
 * no row, so no stray margin follows the name.
 */
import { Image } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Mark, Label } = makeParts(tokens => ({
  Mark: view({ flexDirection: 'row', alignItems: 'center', marginLeft: 4, gap: 2 }),
  Label: text({ fontSize: 10, lineHeight: 14, color: tokens['vip-text'] }),
}))

/**
 * With `contain`, a picture of other proportions is fitted into this square, not cut.
 */
const size = { width: 14, height: 14 }

interface Props {
  data?: { icon?: string; text?: string } | null
}

/** What marks a busy author, after the name. */
export const ActiveMark = ({ data }: Props) =>
  data?.icon || data?.text ? (
    <Mark>
      {data.icon ? <Image source={{ uri: data.icon }} resizeMode="contain" style={size} /> : null}
      {data.text ? <Label numberOfLines={1}>{data.text}</Label> : null}
    </Mark>
  ) : null
