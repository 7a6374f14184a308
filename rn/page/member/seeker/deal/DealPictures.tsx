import { IconPicture } from '@/components/icon/IconPicture'
import { pickImage } from '@/components/image/pickImage'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  /** By their addresses on this phone. */
  pictures: readonly string[]
  onChange: (change: (pictures: readonly string[]) => readonly string[]) => void
}

const { Row, Place, Picture, Remove, Add, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 12 }),
  Place: view({}),
  Picture: image({ width: 72, height: 72, borderRadius: 8 }),
  Remove: touchable({
    position: 'absolute',
    top: -6,
    right: -6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  }),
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
    onChange(pictures => [...new Set([...pictures, ...picked.map(({ pic }) => pic)])].slice(0, most))
  })
  return (
    <Row>
      {pictures.map(uri => (
        <Place key={uri}>
          <Picture source={{ uri }} accessibilityLabel="凭证图片" />
          <Remove
            accessibilityLabel="删除图片"
            hitSlop={8}
            onPress={() => onChange(pictures => pictures.filter(one => one !== uri))}
          >
            <IconPicture kind="close" size={8} color="#FFFFFF" />
          </Remove>
        </Place>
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
