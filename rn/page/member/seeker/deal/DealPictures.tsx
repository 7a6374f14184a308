/*
 * Shows the chosen pictures in a row, followed by a tile for adding more while there is room. The
 * list belongs to the parent: adding and removing both pass it a function that makes the new list
 * from the old one. The tile counts what is there, such as 1/3, and goes away at 3/3.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { ChosenPicture } from '@/components/image/ChosenPicture'
import { pickImage } from '@/components/image/pickImage'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  /** By their addresses on this phone. */
  pictures: readonly string[]
  /**
   * Takes a function and not a list, because choosing takes a while. A picture removed in the
   * meantime would come back if the list from before the choice were used.
   */
  onChange: (change: (pictures: readonly string[]) => readonly string[]) => void
}

const { Row, Add, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 12 }),
  Add: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 72,
    height: 72,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Words: text({ fontSize: 11, lineHeight: 15, color: tokens['common-secondary'] }),
}))

const most = 3

/** Pictures that bear out what a form says. */
export function DealPictures({ pictures, onChange }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const add = useTapOnce(async () => {
    // Who chooses none keeps those that are there.
    const picked = await pickImage(react_id, { select_count: most - pictures.length }).catch(() => [])
    // The Set drops a picture chosen twice, which would otherwise give two children the same key.
    // With 2 there and 2 new ones picked, slice keeps the first 3.
    onChange(pictures => [...new Set([...pictures, ...picked.map(({ pic }) => pic)])].slice(0, most))
  })
  return (
    <Row>
      {pictures.map(uri => (
        <ChosenPicture key={uri} uri={uri} onRemove={() => onChange(pictures => pictures.filter(one => one !== uri))} />
      ))}
      {pictures.length < most ? (
        <Add accessibilityLabel="添加图片" onPress={add}>
          <IconPicture kind="photo" size={22} color={tokens['common-secondary']} />
          <Words>{`${pictures.length}/${most}`}</Words>
        </Add>
      ) : null}
    </Row>
  )
}
