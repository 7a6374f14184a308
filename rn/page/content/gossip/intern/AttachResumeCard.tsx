/*
 * Draws an attached resume as a row with a coloured tile for the kind of file, its name and an
 * arrow, and previews it on a tap. The tile is chosen by the extension of the stored file name; a
 * display name changes only the words, not the tile or what is opened.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import { extensionOf, previewAttachResume } from '@/page/content/gossip/intern/previewAttachResume'
import type { AttachResume } from '@/page/record/gossip/Gossip'

interface Props {
  data: AttachResume
  /**
   * Counts as true when left out, so a caller has to pass false to drop the heading.
   */
  isShowHeader?: boolean
  /** In the place of the file's own name. */
  displayFileName?: string
  /** Comes before the preview. */
  onPress?: () => void
}

/**
 * Has no entry in `icons`, since a lookup that finds nothing ends here.
 */
const pdf = { letters: 'PDF', ground: '#D0342F' }
const word = { letters: 'DOC', ground: '#0052FF' }
const picture = { letters: 'IMG', ground: '#0A7D4C' }
/**
 * Keys are lower case and without a dot, and the answer of extensionOf has to match that form. A
 * further kind of file needs a line here to get its own tile.
 */
const icons: Record<string, typeof pdf> = {
  doc: word,
  docx: word,
  png: picture,
  jpg: picture,
  jpeg: picture,
}

const { Card, Heading, Row, FileIcon, Letters, Name, More } = makeParts(tokens => ({
  Card: touchable({ padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Heading: text({
    marginBottom: 10,
    fontSize: 14,
    fontWeight: '600',
    lineHeight: 20,
    color: tokens['common-primary'],
  }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  FileIcon: view(
    { alignItems: 'center', justifyContent: 'center', width: 28, height: 32, borderRadius: 4 },
    { ground: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  Letters: text({ fontSize: 10, fontWeight: '600', color: '#FFFFFF' }),
  Name: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  More: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
}))

/** A resume that belongs to a post. A tap opens it. */
export function AttachResumeCard({ data, isShowHeader = true, displayFileName, onPress }: Props) {
  const { tokens } = useTheme()
  // An extension of docx gives DOC on blue and jpeg gives IMG on green, while xls, which is not
  // listed, gives the PDF tile.
  const { letters, ground } = icons[extensionOf(data.file_name)] ?? pdf
  // The caller's onPress runs first and is not awaited. If it throws, the preview does not open.
  const open = useTapOnce(() => {
    onPress?.()
    previewAttachResume(data)
  })
  // An empty displayFileName counts as none, and the stored name is shown.
  return (
    <Card activeOpacity={0.7} onPress={open}>
      {isShowHeader ? <Heading>附件简历</Heading> : null}
      <Row>
        <FileIcon ground={ground}>
          <Letters>{letters}</Letters>
        </FileIcon>
        <Name numberOfLines={1}>{displayFileName || data.file_name}</Name>
        <More>查看简历</More>
        <IconPicture kind="right" size={10} color={tokens['common-tertiary']} />
      </Row>
    </Card>
  )
}
