/*
 * Draws a card with what others say a member is good at and who says so, and opens the page of
 * these tags when pressed. The tags come as one text with commas, which is split and quoted for
 * display, and the press goes through useTapOnce.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  info: {
    /** What others say that the member is good at, with commas. */
    tag?: string
    /** Who says so. */
    source_info?: string
    encode_ktid?: string
  }
  from?: string
}

const { Card, Words, Tags, Source, Picture } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Words: view({ flex: 1, gap: 4 }),
  Tags: text({ fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
  Source: text({ fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
  Picture: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: tokens['common-blue-bg'],
  }),
}))

/**
 * "产品, ,设计" becomes "「产品」 「设计」": the space around a tag is cut, and a blank part gives an empty
 * array, which flatMap drops. A missing text gives an empty line.
 */
const quoted = (tags = '') =>
  tags
    .split(',')
    .flatMap(tag => (tag.trim() ? `「${tag.trim()}」` : []))
    .join(' ')

/** What somebody is known for; it leads to the page where others agree. */
export function ProfessionTagCard({ info: { tag, source_info, encode_ktid }, from }: Props) {
  const { tokens } = useTheme()
  const open = useTapOnce(() =>
    openNodePage('tag/user_tag', { tagu: encode_ktid, use_webkit: 1, from }, { title: '职业标签' }),
  )
  // Both lines are cut to one row, so many tags do not make the card higher. A missing or empty
  // source gives way to the invitation to agree.
  return (
    <Card activeOpacity={0.6} onPress={open}>
      <Words>
        <Tags numberOfLines={1}>{quoted(tag)}</Tags>
        <Source numberOfLines={1}>{source_info || '去认可 >'}</Source>
      </Words>
      <Picture>
        <IconPicture kind="like" size={20} color={tokens['common-blue']} />
      </Picture>
    </Card>
  )
}
